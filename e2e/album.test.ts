/*
 * Drives the music album of the sample app in a real browser and checks what a listener sees.
 * Tests start from a fresh `openApp` at the album's main page and find controls by their
 * accessible Persian names, through the locator helpers below. Songs are addressed by number,
 * which `musicName` and `musicId` turn into the label on screen and the id in a request.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { albumDirectory, musicId, musicName } from '../panel/content/album.ts';
import { openApp, takeErrors } from './phone.ts';
import { signIn } from './signIn.ts';

const at = `module/${albumDirectory}/main`;

/**
 * The exact match matters because some labels contain others: the favourite button's name is also
 * the start of the name of the favourites list.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const card = (page: Page, number: number) =>
  page.getByRole('listitem').getByRole('button', { name: new RegExp(`^${musicName(number)}`) });
const bar = (page: Page) => page.getByRole('region', { name: 'در حال پخش' });

test('a list plays on into its next page and across pages, and a favourite outlives a reload', async () => {
  const page = await openApp({ at });
  await card(page, 1).click();
  await button(page, 'مکث').waitFor();
  // The list was never scrolled, so the player has to fetch the second page itself.
  for (let skips = 0; skips < 20; skips++) await button(page, 'بعدی').click();
  // Starting at track 1, twenty skips end at track 21.
  await expect.poll(() => page.title()).toContain(musicName(21));
  await button(page, 'مکث').click();
  await button(page, 'علاقه مندی').click();
  await page.getByRole('button', { name: 'علاقه مندی', pressed: true }).waitFor();
  await button(page, 'توضیحات').click();
  await page.getByRole('heading', { name: musicName(21) }).waitFor();
  await page.goBack();
  await button(page, 'پخش').click();
  await button(page, 'بازگشت').click();
  await button(page, 'پاپ').click();
  await button(page, 'شاد').waitFor();
  // The bar's pause button shows that playback went on while the album was left for another page.
  await bar(page).getByRole('button', { name: 'مکث' }).waitFor();
  await button(page, 'بستن').click();
  await bar(page).waitFor({ state: 'hidden' });

  await page.goBack();
  await page.reload();
  await button(page, 'علاقه مندی ها').click();
  await card(page, 21).waitFor();
  // Two of the skipped sample tracks can't be played.
  expect(takeErrors().filter((fault) => !/Playback failed|404/.test(fault))).toEqual([]);
});

test('a comment is sent once although its rating fails at first, and the rating is asked for once', async () => {
  const page = await openApp({ at });
  await card(page, 6).click();
  await button(page, 'نظرات').click();
  await button(page, 'ایجاد نظر').click();
  await button(page, 'ورود').click();
  await signIn(page);
  await button(page, 'ایجاد نظر').click();
  await page.getByLabel('متن نظر').fill('هر روز گوشش می‌دهم');
  const stars = page.getByRole('slider', { name: 'امتیاز' });
  await stars.fill('4');
  const headers = { 'Access-Control-Allow-Origin': '*' };
  // Only the first vote gets this empty answer; `times: 1` lets the next one through to the panel.
  // The header is needed for the app to read an answer from another origin.
  await page.route(/addVote/, (route) => route.fulfill({ headers, json: {} }), { times: 1 });
  await button(page, 'ایجاد نظر').click();
  await page.getByText('خطا! لطفا دوباره تلاش کنید').waitFor();
  expect(takeErrors()).toHaveLength(1);
  const text = page.getByLabel('متن نظر');
  // The text stays but is locked, since the comment itself has already been accepted and only the
  // rating is still owed.
  expect([await text.inputValue(), await text.isEditable()]).toEqual(['هر روز گوشش می‌دهم', false]);

  // The wait is set up before the click, or a quick request could be missed.
  const vote = page.waitForRequest(/addVote/);
  await button(page, 'ایجاد نظر').click();
  expect((await vote).postDataJSON()).toEqual({ vote: { musicId: musicId(6), vote: '4.0' } });
  const comments = page.getByRole('listitem').filter({ hasText: 'هر روز گوشش می‌دهم' });
  // A count of one proves that the second tap sent the rating without repeating the comment.
  await expect.poll(() => comments.count()).toBe(1);
  await button(page, 'ایجاد نظر').click();
  await expect.poll(() => stars.isDisabled()).toBe(true);
  expect(await stars.inputValue()).toBe('4');
});

test("a card's menu downloads its track", async () => {
  const page = await openApp({ at });
  await button(page, `گزینه‌های ${musicName(2)}`).click();
  const saved = page.waitForEvent('download');
  await page.getByRole('menuitem', { name: 'دانلود' }).click();
  await page.getByText('دانلود فایل با موفقیت انجام شد.').waitFor();
  // `path()` resolves only when the download has finished, so the whole file is compared byte by
  // byte.
  const file = readFileSync(await (await saved).path());
  expect(file.equals(readFileSync('panel/media/song-2.mp3'))).toBe(true);
});
