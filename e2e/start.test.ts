import { expect, test } from 'vitest';
import { readSettings } from '../scripts/settings.ts';
import { openApp, takeFaults } from './phone.ts';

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

test('the HTML has no token in it', async () => {
  const page = await openApp();
  const html = await (await page.request.get(page.url())).text();
  expect(html).toContain('بیوگرافی');
  expect(html).not.toContain(readSettings('production').VITE_APP_TOKEN);
});

test('what a tap may lead to comes ahead of it', async () => {
  const page = await openApp();
  await page.waitForResponse(/SideMenu-.*\.js/);
  await page.route('**/*.js', (route) => route.abort());
  await page.getByRole('button', { name: 'بیوگرافی' }).click();
  await page.getByRole('heading', { name: 'بیوگرافی' }).waitFor();
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('dialog', { name: 'منو' }).waitFor();
  takeFaults();
});

test('without a network the menus work, and a blog says what it lacks', async () => {
  const page = await openApp();
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.reload();
  await page.getByRole('button', { name: 'اطلاع رسانی' }).click();
  await page
    .getByText(/اینترنت/)
    .filter({ visible: true })
    .waitFor();
  await page.unroute('**/api/**');
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await page.locator('li img[src*="/media/"]').first().waitFor();
  expect(takeFaults().join()).toContain('HTTP ERROR');
});
