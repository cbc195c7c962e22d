/*
 * Follows users on whole journeys: the first launch, the way through the menus to a post and back,
 * the side menu, bookmarks, and recovery from failed requests. Much of it rests on the browser
 * history, so the number and order of the steps back matter. Each openApp call creates a new
 * browser context, so stored data lasts only within a test, across reloads and pages of that
 * context. The tests that provoke failures take the logged errors at their end.
 */
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { postRoute } from '../panel/content/ids.ts';
import { addressOf, openApp, takeErrors } from './phone.ts';

const post = postRoute('xn_vardenoy', 1);
const latestPosts = 'module/xn_vardenoy/last_post';

test('the first launch shows the introduction, once', async () => {
  // Nothing sets 'intro_slider' in advance here, so the app itself must remember across the reload
  // that the introduction was seen.
  const page = await openApp({ known: false });
  await page.getByText('تیرازان').waitFor();
  await page.getByRole('button', { name: 'رد کردن' }).click();
  await page.getByRole('heading', { name: 'خانه' }).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'خانه' }).waitFor();
  expect(await page.getByText('رد کردن').count()).toBe(0);
});

test('going through the menus to a post and back preserves the state of each page', async () => {
  const page = await openApp();
  const heading = (name: string) =>
    page.getByRole('heading', { name, exact: true, level: 1 }).waitFor();
  await page.getByRole('button', { name: 'تیرازان' }).click();
  await page.getByRole('button', { name: 'گروه های دختر' }).click();
  await page.getByRole('button', { name: 'گروه لاله' }).click();
  await page.getByRole('button', { name: 'موزیک ویدیو', exact: true }).click();
  await page.getByRole('button', { name: 'بیشتر' }).last().click();
  await heading('آخرین ها');
  // `nth` counts from zero, so 14 is the fifteenth match. A row this far down has to be scrolled
  // to, which makes a lost scroll position show up in the comparison below.
  const fifteenth = page.getByRole('button', { name: /منتشر|موزیک|آلبوم|گروه/ }).nth(14);
  await fifteenth.scrollIntoViewIfNeeded();
  const place = await fifteenth.boundingBox();
  await fifteenth.click();
  await page.getByText('نظرات').waitFor();
  await page.getByRole('button', { name: 'بازگشت' }).last().click();
  await heading('آخرین ها');
  // Polled, because the list may still be moving into place when its heading appears. An equal box
  // means that both the scroll position and the layout were kept.
  await expect.poll(() => fifteenth.boundingBox()).toEqual(place);
  // Focus must return to the row that opened the post, so that keyboard and screen reader users
  // continue where they were.
  await expect.poll(() => fifteenth.evaluate((row) => row === document.activeElement)).toBe(true);
  // From the list of latest posts, the first step back leads to 'موزیک ویدیو' and the second to
  // 'گروه لاله'; one step forward then returns to 'موزیک ویدیو'.
  await page.goBack();
  await page.goBack();
  await heading('گروه لاله');
  await page.goForward();
  await heading('موزیک ویدیو');
});

test('a double tap on a tile opens its page once, and a later tap opens it again', async () => {
  const page = await openApp();
  await page.locator('main img[src*="/media/"]').first().waitFor();
  const tile = page.getByRole('button', { name: 'بیوگرافی' });
  // Both clicks happen in one synchronous call, so no navigation event can come between them. Had
  // the page opened twice, the single goBack below would end on its first copy, and the tile would
  // stay out of reach.
  await tile.evaluate((button: HTMLElement) => [button.click(), button.click()]);
  await page.getByRole('heading', { name: 'بیوگرافی' }).waitFor();
  await page.goBack();
  await tile.click();
  await page.getByRole('heading', { name: 'بیوگرافی' }).waitFor();
});

test('the side menu opens on any page, and is still open when the user comes back', async () => {
  const page = await openApp({ at: latestPosts });
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('button', { name: 'بوکمارک' }).click();
  await page.getByRole('heading', { name: 'بوکمارک' }).waitFor();
  // The open menu is a history step of its own: the first step back returns to the menu above the
  // list, the second closes it and leaves the list.
  await page.goBack();
  await page.getByRole('dialog', { name: 'منو' }).waitFor();
  await page.goBack();
  await page.getByRole('dialog', { name: 'منو' }).waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'آخرین' }).waitFor();
});

test('a first page that loads below the open side menu gets no back arrow', async () => {
  const page = await openApp({ at: latestPosts });
  const card = page.getByRole('main').getByRole('button').first();
  // The first load must be over before the route below is installed, so that only requests after
  // the reload are held.
  await card.waitFor();
  const held: Route[] = [];
  // A route that is neither continued nor fulfilled stays pending. Keeping the routes lets the
  // test release the replies once the menu is open.
  await page.route(/blogGeneral/, (route) => held.push(route));
  await page.reload();
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('dialog', { name: 'منو' }).waitFor();
  for (const route of held) await route.continue();
  await card.waitFor();
  // `count` doesn't wait, so the card must have appeared first. The arrow has to stay away
  // although the menu added a history step while the page was loading.
  expect(await page.getByLabel('بازگشت').count()).toBe(0);
});

test('a bookmarked post is found again after the app was closed', async () => {
  const page = await openApp({ at: post });
  await page.getByRole('button', { name: 'بوکمارک' }).click();
  await page.getByRole('button', { name: 'بوکمارک', pressed: true }).waitFor();
  const title = await page.getByRole('heading', { level: 1 }).textContent();
  // A new page of the same context has no history or memory of the first but shares its
  // localStorage, much like a new launch of the app.
  const nextLaunch = await page.context().newPage();
  await page.close();
  await nextLaunch.goto(addressOf('module/xn_mgbb2a8eo69cd/main'));
  await nextLaunch.getByText(title ?? '').click();
  await nextLaunch.getByRole('heading', { name: title ?? '' }).waitFor();
});

// The first case fails by its status although its body is valid JSON. The second has Playwright's
// default status, 200, and fails only when the body is parsed. Both must lead to the same message
// and log entry.
test.each([
  ['an error', { status: 500, body: '{}' }],
  ['a page in place of JSON', { body: '<html>' }],
])('%s from the panel is reported, and a retry succeeds', async (_, trouble) => {
  const page = await openApp({ at: latestPosts, trouble });
  await page.getByText('خطا! لطفا دوباره تلاش کنید.').waitFor();
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await page.getByRole('button', { name: /سریال/ }).first().waitFor();
  expect(takeErrors().join()).toContain('HTTP ERROR');
});

test("a page that can't be loaded shows an error and opens on retry", async () => {
  // Exempts only the start script; unlike the pattern in resilience.test.ts, this one also matches
  // names that start with `early-`.
  const laterCode = /\/assets\/(?!index-).*\.js$/;
  const page = await openApp();
  await page.route(laterCode, (route) => route.abort());
  await page.reload();
  // A failed prefetch shows no error.
  await page.waitForEvent('requestfailed', (request) => request.url().includes('SideMenu'));
  // The prefetch has failed by now, but nobody has asked for the menu yet. The alert may come only
  // after the tap below.
  expect(await page.getByRole('alert').count()).toBe(0);
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('alert').waitFor();
  await page.getByRole('button', { name: 'بیوگرافی' }).click();
  const retry = page.getByRole('button', { name: 'تلاش دوباره' });
  await retry.waitFor();
  // Must come before the tap on retry, whose request would otherwise be aborted as well.
  await page.unroute(laterCode);
  await retry.click();
  await page.getByRole('heading', { name: 'بیوگرافی' }).waitFor();
  expect(takeErrors().join()).toContain('Failed to load resource');
});

test('an unknown address leads home', async () => {
  const page = await openApp({ at: 'module/nobody/main' });
  await page.getByRole('heading', { name: 'خانه' }).waitFor();
  // The address must change as well as the page shown.
  expect(page.url()).not.toContain('nobody');
});
