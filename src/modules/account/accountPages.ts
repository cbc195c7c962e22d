export const accountPages = {
  main: { args: 0, view: () => import('./AccountMain') },
  profile: { args: 0, view: () => import('./AccountMain') },
  block: { args: 0, view: () => import('./BlockPage') },
};
