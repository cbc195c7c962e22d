import type { Page } from 'playwright-core';

/** A page that the catalogue walk visits. Each file in `pages/` default-exports a list of them. */
export interface ExpectedPage {
  route: string;
  /** The title in the app bar, if the page has one. */
  title?: string;
  /** A selector that matches once the page's content has loaded. */
  content: string;
  /** Runs on the previous stop, for a page that needs something done first. */
  before?: (phone: Page) => Promise<void>;
}
