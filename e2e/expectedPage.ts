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

/** Opens the page. Rejects if its title and content don't appear in time. */
export async function visit(phone: Page, page: ExpectedPage, timeout = 20_000): Promise<void> {
  const { route, title, content, before } = page;
  await before?.(phone);
  await phone.evaluate((hash) => {
    location.hash = hash;
  }, `/${route}`);
  await phone.waitForFunction(isOnTop, { title, content }, { timeout });
}

/** Runs in the page. */
function isOnTop({ title, content }: Pick<ExpectedPage, 'title' | 'content'>): boolean {
  const shown = [...document.querySelectorAll<HTMLElement>('#app > div')];
  const top = shown.findLast((entry) => entry.style.display !== 'none');
  // Some bars have a title for screen readers only.
  const heading = top?.querySelector('header')?.querySelector('h1:not([data-hidden="true"])');
  return heading?.textContent === title && Boolean(top?.querySelector(content));
}
