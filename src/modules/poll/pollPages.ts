/**
 * Loads the poll page, which takes no arguments, on demand.
 */
export const pollPages = {
  main: { args: 0, view: () => import('./PollPage') },
};
