import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { postRoute } from '../panel/content/ids.ts';
import { addressOf, openApp, signIn } from './phone.ts';

test('the VIP section opens for its users once they have signed in, also after a reload', async () => {
  const page = await openApp();
  await page.getByRole('button', { name: 'تیرازان' }).click();
  await page.getByRole('button', { name: 'بخش VIP' }).click();
  await signIn(page);
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'تیرازان' }).waitFor();
  expect(await page.getByLabel('پسورد').count()).toBe(0);
});

const post = postRoute('ost', 3);

async function leavePostForLogin(): Promise<Page> {
  const page = await openApp({ at: post });
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByRole('alert').getByRole('button', { name: 'ورود' }).click();
  await page.getByLabel('پسورد').waitFor();
  return page;
}

test('signing in to comment returns to the post', async () => {
  const page = await leavePostForLogin();
  await signIn(page);
  await page.waitForURL(addressOf(post));
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByLabel('دیدگاه').waitFor();
});

test('backing out of the login forgets the detour: a later sign-in leads home', async () => {
  const page = await leavePostForLogin();
  await page.goBack();
  await page.getByRole('article').waitFor();
  await page.goto(addressOf('module/xn_ymcds4a/main'));
  await signIn(page);
  await page.getByRole('button', { name: 'تیرازان' }).waitFor();
});
