import type { ModulePages } from '@/core/router/moduleTemplate';
import { MenuMain } from './MenuMain';
import type { MenuInstance } from './menuInstance';

/** The home menu is the first page of all: its code is there from the start. */
export const menuPages: ModulePages<MenuInstance> = {
  main: { args: 0, view: async () => ({ default: MenuMain }) },
};
