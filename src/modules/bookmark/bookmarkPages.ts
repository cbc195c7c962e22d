/**
 * Loads the bookmark page, which takes no arguments, on demand.
 */
export const bookmarkPages = {
  main: { args: 0, view: () => import('./BookmarkMain') },
};
