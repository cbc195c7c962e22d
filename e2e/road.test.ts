import { expect, test } from 'vitest';
import { openApp } from './phone.ts';

test('the first launch shows the introduction, once', async () => {
  const page = await openApp({ known: false });
  await page.getByText('تیرازان').waitFor();
  await page.getByRole('button', { name: 'رد کردن' }).click();
  await page.getByRole('heading', { name: 'خانه' }).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'خانه' }).waitFor();
  expect(await page.getByText('رد کردن').count()).toBe(0);
});
