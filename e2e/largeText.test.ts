/*
 * Opens pages with dense text at a width of 320 pixels and expects cutText to find nothing, first
 * at the normal text size and then at double size. Each row names a page, its route and a
 * selector. The selector is awaited first, because cutText judges only what is in the document at
 * that moment and would pass a page that is still empty.
 */
import { expect, test } from 'vitest';
import { albumDirectory } from '../panel/content/album.ts';
import { idOf, postRoute } from '../panel/content/ids.ts';
import { cutText } from './cutText.ts';
import { openApp } from './phone.ts';

const shop = 'du_zuzi1ruva6vara84d';
const picture = 'main img[src*="/media/"]';

test.each([
  ['the home page', undefined, picture],
  ['a menu', 'module/xn_28_2911505374478_0kvcc4hybe2c0xhd1a2bscf/main', picture],
  ['a blog', 'module/xn_vardenoy/main', picture],
  ["a blog's categories", 'module/xn_vardenoy/category_list', picture],
  ['a post', postRoute('xn_vardenoy', 1), '[data-body]'],
  ['the shop', `module/${shop}/main`, '[role=timer]'],
  ['a product', `module/${shop}/product/${idOf('product', shop, 1)}`, '[role=tab]'],
  ['the album', `module/${albumDirectory}/category_list`, picture],
  ['the poll', 'module/xn_rgbjgs3ed35g/main', 'main input'],
])('%s cuts no text on a narrow phone', async (_, at, content) => {
  // Without a route, as in the first row, this opens the home page.
  const page = await openApp({ at });
  await page.setViewportSize({ width: 320, height: 640 });
  await page.locator(content).first().waitFor();
  expect(await cutText(page)).toEqual([]);
  // What a web view does at the largest text size of the phone's settings.
  await page.addStyleTag({ content: 'html { -webkit-text-size-adjust: 200% !important }' });
  // Tabs shrink their titles one frame later.
  await expect.poll(() => cutText(page)).toEqual([]);
});
