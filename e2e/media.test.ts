/*
 * Plays, seeks and downloads the media of one post. The player is observed through its labelled
 * buttons, its timer and the audio and video elements, and the download through the file that the
 * browser saves.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { postRoute } from '../panel/content/ids.ts';
import { openApp, takeErrors } from './phone.ts';

/** This post has a video and a sound. Their cards are last, below the body and its own videos. */
const at = postRoute('ost', 1);

/**
 * The match is exact because 'پخش' is also the start of 'پخش ویدیو'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const remaining = (page: Page) => page.getByRole('timer', { name: 'زمان باقی‌مانده' }).textContent();

test("a post's sound plays and seeks, and stops when its video opens", async () => {
  const page = await openApp({ at });
  await button(page, 'پخش').click();
  await button(page, 'مکث').waitFor();
  await page.getByRole('slider').click();
  // The click lands in the middle of the slider. Any remaining time from 00:00 to 00:12 is
  // accepted, as playback goes on.
  await expect.poll(() => remaining(page)).toMatch(/00:(1[0-2]|0\d)/);
  await button(page, 'پخش ویدیو').last().click();
  await button(page, 'خروج از تمام‌صفحه').waitFor();
  expect(await page.locator('audio').getAttribute('src')).toBeNull();
  await page.getByRole('slider').click();
  await expect.poll(() => remaining(page)).toMatch(/00:(1[0-2]|0\d)/);
  await button(page, 'خروج از تمام‌صفحه').click();
  await button(page, 'پخش').waitFor();
  expect(await page.locator('video').count()).toBe(0);
});

test('a failed download can be retried and yields the whole file', async () => {
  const page = await openApp({ at });
  const headers = { 'Access-Control-Allow-Origin': '*' };
  const login = { headers, contentType: 'text/html', body: '<p>Log in' };
  // Answers once with a web page and status 200, as a network's login page would. The retry then
  // reaches the real file.
  await page.route(/song-1/, (route) => route.fulfill(login), { times: 1 });
  await button(page, 'دانلود').last().click();
  await page.getByText('خطا در دانلود فایل!').waitFor();
  expect(takeErrors()).toHaveLength(1);
  const saved = page.waitForEvent('download');
  await button(page, 'دانلود').last().press('Enter');
  await page.getByText('دانلود فایل با موفقیت انجام شد.').waitFor();
  const file = readFileSync(await (await saved).path());
  // Compares all bytes, so a file that is cut short or holds the login page fails.
  expect(file.equals(readFileSync('panel/media/song-1.mp3'))).toBe(true);
});
