import type { ModulePages } from '@/core/router/moduleTemplate';
import { MenuMain } from './MenuMain';
import type { MenuInstance } from './menuInstance';

/** Not lazy-loaded, because the home menu is the app's first screen. */
export const menuPages: ModulePages<MenuInstance> = {
  main: { args: 0, view: async () => ({ default: MenuMain }) },
};
