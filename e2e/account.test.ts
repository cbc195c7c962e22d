import { expect, test } from 'vitest';
import { openApp, signIn } from './phone.ts';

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
