/*
 * Tests the gallery's photo view: moving between photos, saving one, and what is reported when a
 * save fails or is stopped. Real downloads are caught as browser events, and the failures are
 * staged by intercepting requests for a single picture. The messages on the screen are then
 * compared with what really happened to the file.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, takeErrors } from './phone.ts';

const gallery = 'module/xn_pmcnc1c3gdpc55hhjf';

/** Presses a button under the photo and returns the name of the file that it saves. */
async function savedBy(page: Page, name: string): Promise<string> {
  // Listens before the click, since a download that starts at once would otherwise be missed.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name }).click();
  return (await download).suggestedFilename();
}

test('the buttons act on the photo that is shown, not on the one that was opened', async () => {
  const page = await openApp({ at: `${gallery}/main` });
  await page.getByRole('button', { name: 'پرواز صبحگاهی' }).click();
  await page.getByRole('heading', { name: 'پرواز صبحگاهی' }).waitFor();
  // The page's own bar would be covered by the photo's.
  expect(await page.getByRole('button', { name: 'بازگشت' }).count()).toBe(1);
  // The focused button goes with its photo, but the arrow keys go on working.
  await page.getByRole('button', { name: 'ذخیره در آلبوم' }).focus();
  // The left arrow leads to the next photo and the right one back, as suits a right-to-left page.
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('heading', { name: 'فانوس‌ها' }).waitFor();
  await page.keyboard.press('ArrowRight');
  await page.getByRole('heading', { name: 'پرواز صبحگاهی' }).waitFor();
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('heading', { name: 'فانوس‌ها' }).waitFor();
  // A save to the album adds a part of its own to the name, as in tall-3-abc.webp, while the
  // wallpaper's file below is plain tall-3.webp.
  expect(await savedBy(page, 'ذخیره در آلبوم')).toMatch(/^tall-3-\w+\.webp$/);
  await page.getByText('تصویر در آلبوم ذخیره شد').waitFor();
  // A browser can only save a wallpaper, and says so.
  expect(await savedBy(page, 'تصویر زمینه')).toBe('tall-3.webp');
  await page.getByText('آن را از گالری دستگاه تصویر زمینه کنید').waitFor();
});

test("a photo that can't be fetched is not reported as saved; its link still leads on", async () => {
  const page = await openApp({ at: `${gallery}/photo_page/2` });
  await page.getByRole('heading', { name: 'شب کنسرت' }).waitFor();
  await page.route(/wide-7/, (route) => route.abort());
  await page.getByRole('button', { name: 'ذخیره در آلبوم' }).click();
  await page.getByText('ارتباط با اینترنت قطع شد.').waitFor();
  await page.getByRole('button', { name: 'تصویر زمینه' }).click();
  await page.getByText('تصویر زمینه تغییر نکرد.').waitFor();
  // Lets the picture load again before the link is followed.
  await page.unroute(/wide-7/);
  await page.getByRole('button', { name: 'باز کردن پیوند' }).click();
  await page.getByRole('heading', { name: 'سوتاریم', exact: true }).waitFor();
  expect(takeErrors().join()).toContain('The download failed');
});

test('a stopped save is not reported as saved', async () => {
  const page = await openApp({ at: `${gallery}/photo_page/2` });
  await page.getByRole('heading', { name: 'شب کنسرت' }).waitFor();
  // The handler never answers, so the download stays pending and there is time to press the stop
  // button.
  await page.route(/wide-7/, () => {});
  await page.getByRole('button', { name: 'ذخیره در آلبوم' }).click();
  await page.getByRole('button', { name: 'توقف دانلود' }).click();
  await page.getByRole('button', { name: 'ذخیره در آلبوم' }).waitFor();
  // Neither a success nor an error may be shown, since the user stopped the save on purpose.
  expect(await page.getByRole('alert').count()).toBe(0);
});
