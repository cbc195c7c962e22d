/*
 * Checks the whole catalogue against the lists of expected pages in `./pages`. One test proves
 * that the lists reach each kind of page in each directory, and the next visits their entries and
 * gathers problems as text instead of stopping at the first. The remaining tests cover what is not
 * a page: menus that open as sheets, and actions that hand an address to another app.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { directories } from '@/catalogue/directories';
import { loadMenu } from '@/catalogue/homeMenu';
import { templates } from '@/templates';
import { type ExpectedPage, visit } from './expectedPage.ts';
import { followSlide, openApp } from './phone.ts';
import { signIn } from './signIn.ts';
import { unreadableText } from './unreadableText.ts';

/** Opens the page and returns what is wrong with it. */
async function problemsOf(phone: Page, page: ExpectedPage): Promise<string[]> {
  // Runs inside the browser, so it can use page globals but nothing from this module.
  const isTooWide = () =>
    [...document.querySelectorAll('[class*=body]')].some((body) => body.scrollWidth > innerWidth);
  // The second handler catches only a failed visit; an error thrown by the checks themselves still
  // fails the test.
  return visit(phone, page).then(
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

test('the walk has a stop for every page of every instance', () => {
  const routes = Object.values(lists).flatMap((pages) => pages.map(({ route }) => route));
  // Keeps the first three parts of a route, so `module/ost/post/12` counts as a stop for
  // `module/ost/post`.
  const walked = new Set(routes.map((route) => route.split('/', 3).join('/')));
  const all = templates.flatMap(({ directories, pages }) =>
    directories.flatMap((directory) =>
      Object.keys(pages).map((kind) => `module/${directory}/${kind}`),
    ),
  );
  expect(all.filter((command) => !walked.has(command))).toEqual([]);
});

test.each(Object.entries(lists))(
  'every page of %s opens with its title and content',
  async (_, pages) => {
    // Long lists are split between up to four phones.
    const walks = Math.min(4, Math.ceil(pages.length / 100));
    const errors = Array.from({ length: walks }, async (_, walk) => {
      const phone = await openApp({ at: 'module/xn_ymcds4a/main' });
      await signIn(phone);
      const found: string[] = [];
      // Pages are dealt out in turn: with three walks, the first takes 0, 3, 6 and so on, and no
      // page is visited twice.
      for (const page of pages.filter((_, index) => index % walks === walk))
        found.push(...(await problemsOf(phone, page)));
      return found;
    });
    expect((await Promise.all(errors)).flat()).toEqual([]);
  },
  1_800_000,
);

test('every menu opens as a sheet with its tiles', async () => {
  const phone = await openApp();
  for (const [directory, id] of Object.entries(directories.Menu)) {
    await followSlide(phone, `actionsheet/actionsheet_${id}`);
    const { tiles } = await loadMenu(directory);
    const entries = phone.getByRole('dialog').locator('button:has(img)');
    await expect.poll(() => entries.allTextContents()).toEqual(tiles.map(([title]) => title));
    // Closes the sheet, so that the next menu's tiles are not mixed with these.
    await phone.goBack();
  }
}, 600_000);

test.each([
  ['tel/02112345678', 'tel:02112345678'],
  ['sms/3000/hello', 'sms:3000?body=hello'],
  ['mailto/a@example.com', 'mailto:a@example.com'],
  ['web/https:||||example.com||a', 'https://example.com/a'],
])('the action %s hands its address to another app', async (route, address) => {
  const phone = await openApp();
  // Records the address instead of leaving the test's browser.
  await phone.addInitScript(() => {
    window.open = (url) => {
      sessionStorage.setItem('opened', String(url));
      return null;
    };
    // Addresses such as `tel:` are stopped and recorded, while http ones pass so that the app can
    // still move between its own pages. Session storage keeps the record even if the document is
    // replaced.
    navigation.addEventListener('navigate', (event) => {
      if (event.destination.url.startsWith('http')) return;
      event.preventDefault();
      sessionStorage.setItem('opened', event.destination.url);
    });
  });
  await followSlide(phone, route);
  expect(await phone.evaluate(() => sessionStorage.getItem('opened'))).toBe(address);
});
