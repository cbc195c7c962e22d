export const accountPages = {
  main: { args: 0, view: () => import('./AccountMain') },
};
