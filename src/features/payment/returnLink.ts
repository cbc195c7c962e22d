/**
 * The link with which the bank has sent the user back to the web app, if this start is such a return.
 * Other queries, such as a campaign's, are none.
 */
export const returnLink = (): string | undefined =>
  location.search.startsWith('?status=') ? location.search : undefined;
