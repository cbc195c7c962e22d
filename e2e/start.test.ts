import { expect, test } from 'vitest';
import { openApp } from './phone.ts';

test('the home page stands before the scripts have come, and they take it over as it is', async () => {
  const page = await openApp();
  let letScriptsCome = () => {};
  const patience = new Promise<void>((resolve) => {
    letScriptsCome = resolve;
  });
  await page.route('**/*.js', async (route) => {
    await patience;
    await route.continue();
  });
  await page.reload({ waitUntil: 'commit' });
  const tile = await page.getByRole('button', { name: 'بیوگرافی' }).elementHandle();
  letScriptsCome();
  await page.locator('main img[src*="/media/"]').first().waitFor();
  expect(await tile?.evaluate(({ isConnected }) => isConnected)).toBe(true);
});
