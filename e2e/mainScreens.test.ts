/*
 * Opens the main kinds of screen and checks that their pictures take up real space and that no
 * notice about an outdated browser is visible.
 */
import { expect, test } from 'vitest';
import { albumDirectory } from '../panel/content/album.ts';
import { idOf, postRoute } from '../panel/content/ids.ts';
import { openApp } from './phone.ts';

const shop = 'du_zuzi1ruva6vara84d';

/** CI runs this in the oldest supported web view as well (.ci/webview). */
test.each([
  ['the home page', undefined],
  ['a blog', 'module/xn_vardenoy/main'],
  ['a post', postRoute('xn_vardenoy', 1)],
  ['the shop', `module/${shop}/main`],
  ['a product', `module/${shop}/product/${idOf('product', shop, 1)}`],
  ['the video shop', 'module/xn_vardenox/main'],
  ['the album', `module/${albumDirectory}/main`],
  ['the gallery', 'module/xn_pmcnc1c3gdpc55hhjf/main'],
])('%s shows its pictures', async (_, at) => {
  const page = await openApp({ at });
  const pictures = page.locator('main img[src*="/media/"]');
  // Without this wait the list could be empty, and Math.min of nothing is Infinity, which would
  // pass the check below.
  await pictures.first().waitFor();
  // Takes the shorter side, so a picture of 300 by 0 counts as 0 and fails.
  const sizes = await pictures.evaluateAll((all) =>
    all.map((picture) => Math.min(picture.clientWidth, picture.clientHeight)),
  );
  expect(Math.min(...sizes)).toBeGreaterThan(20);
  expect(await page.getByText('نسخه‌ی مرورگر این دستگاه قدیمی است.').isVisible()).toBe(false);
});
