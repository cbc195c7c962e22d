/*
 * Checks the app's layout and input in a wide window and on a phone turned sideways. Positions
 * come from the browser's own boxes through edges, so the tests compare real pixels and not
 * styles. A value that may settle a little after a click or a resize is polled, while one that
 * must already hold is read once.
 */
import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { postRoute } from '../panel/content/ids.ts';
import { openApp } from './phone.ts';

const post = postRoute('ost', 1);

async function edges(element: Locator): Promise<{ left: number; right: number }> {
  // An element that has no box gives null, which ends up here as left 0 and right 0.
  const { x = 0, width = 0 } = (await element.boundingBox()) ?? {};
  return { left: Math.round(x), right: Math.round(x + width) };
}

test('on a wide window the page and its side menu stay in a centred column', async () => {
  const page = await openApp({ desktop: true });
  // The column is 430 pixels wide, 935 - 505, around a centre at 720.
  expect(await edges(page.locator('header'))).toEqual({ left: 505, right: 935 });
  await page.getByRole('button', { name: 'منو' }).click();
  await expect.poll(async () => (await edges(page.getByRole('dialog'))).right).toBe(935);
});

test('a phone in landscape keeps its full width', async () => {
  const page = await openApp();
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(() => edges(page.locator('header'))).toEqual({ left: 0, right: 844 });
});

test('the mouse drags a strip without opening the item under it, and a click opens it', async () => {
  const page = await openApp({ at: 'module/ost/main', desktop: true });
  const strip = page.locator('[class*=strip]:has(img)').first();
  const item = strip.getByRole('button').nth(1);
  await item.hover();
  const { x = 0, y = 0 } = (await item.boundingBox()) ?? {};
  await page.mouse.down();
  // The hover left the pointer in the middle of the item, so the drag covers 200 pixels less half
  // the item's width.
  await page.mouse.move(x + 200, y + 20, { steps: 5 });
  await page.mouse.up();
  // In a right-to-left strip scrollLeft starts at 0 and becomes negative as the later items come
  // in.
  expect(await strip.evaluate(({ scrollLeft }) => scrollLeft)).toBeLessThan(-50);
  expect(page.url()).toMatch(/main$/);
  await item.click();
  await page.waitForURL((url) => !url.hash.endsWith('main'));
});

test('the keys scroll a page that was just opened, and Escape closes its video', async () => {
  const page = await openApp({ at: post, desktop: true });
  const play = page.getByRole('button', { name: 'پخش ویدیو' }).last();
  const text = page.locator('article [data-body]').first();
  const top = async () => (await text.boundingBox())?.y ?? 0;
  const before = await top();
  await page.keyboard.press('PageDown');
  await expect.poll(top).toBeLessThan(before - 200);
  await play.click();
  await page.getByRole('button', { name: 'خروج از تمام‌صفحه' }).waitFor();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect.poll(() => page.locator('video').count()).toBe(0);
  expect(page.url()).toContain(post);
});
