import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { ExpectedPage } from './expectedPage.ts';
import { openApp, signIn } from './phone.ts';
import { unreadableText } from './unreadableText.ts';

/** Opens the page and returns what is wrong with it. */
async function problemsOf(phone: Page, page: ExpectedPage): Promise<string[]> {
  await phone.evaluate((route) => {
    location.hash = `/${route}`;
  }, page.route);
  // The last one that isn't hidden is the page on top.
  const isThere = ({ title, content }: ExpectedPage) => {
    const shown = [...document.querySelectorAll<HTMLElement>('#app > div')];
    const top = shown.findLast((entry) => entry.style.display !== 'none');
    const heading = top?.querySelector('header')?.querySelector('h1')?.textContent ?? undefined;
    return heading === title && Boolean(top?.querySelector(content));
  };
  const isTooWide = () =>
    [...document.querySelectorAll('[class*=body]')].some((body) => body.scrollWidth > innerWidth);
  const arrived = phone.waitForFunction(isThere, page, { timeout: 20_000 });
  return arrived.then(
    async () => {
      const tooWide = (await phone.evaluate(isTooWide)) ? ['wider than the phone'] : [];
      return [...tooWide, ...(await unreadableText(phone))].map(
        (error) => `${page.route}: ${error}`,
      );
    },
    () => [`${page.route}: no page "${page.title ?? ''}" with ${page.content}`],
  );
}

const lists = import.meta.glob<ExpectedPage[]>('./pages/*.ts', { eager: true, import: 'default' });

test.each(Object.entries(lists))(
  'every page of %s opens with its title and content',
  async (_, pages) => {
    // Long lists are split between up to four phones.
    const walks = Math.min(4, Math.ceil(pages.length / 100));
    const errors = Array.from({ length: walks }, async (_, walk) => {
      const phone = await openApp({ at: 'module/xn_ymcds4a/main' });
      await signIn(phone);
      const found: string[] = [];
      for (const page of pages.filter((_, index) => index % walks === walk))
        found.push(...(await problemsOf(phone, page)));
      return found;
    });
    expect((await Promise.all(errors)).flat()).toEqual([]);
  },
  1_800_000,
);
