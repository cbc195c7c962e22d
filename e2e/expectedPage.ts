/** A stop of the walk over the catalogue. Each file in `pages/` exports a list of them as default. */
export interface ExpectedPage {
  route: string;
  /** The title in the app bar, if the page has one. */
  title?: string;
  /** A selector that matches once the page's content has loaded. */
  content: string;
}
