import type { ModulePages } from '@/core/router/moduleTemplate';
import type { About } from './record';

export const aboutPages: ModulePages<About> = {
  // It would bring along the code of HTML bodies.
  main: { args: 0, view: () => import('./AboutPage'), rare: true },
};
