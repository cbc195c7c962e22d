import type { ModulePages } from '@/core/router/moduleTemplate';
import type { About } from './record';

export const aboutPages: ModulePages<About> = {
  main: { args: 0, view: () => import('./AboutPage') },
};
