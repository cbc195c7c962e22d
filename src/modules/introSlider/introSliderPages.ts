/**
 * Loads the introduction page, which takes no arguments, on demand.
 */
export const introSliderPages = {
  main: { args: 0, view: () => import('./IntroSliderPage') },
};
