/*
 * Runs the cart's rules against the real box: when a cart is stale, how a limit changes a count,
 * and what quick taps and payments leave behind. Apart from the staleness test, the tests store a
 * line through the controller, change it and read the counts back. They share one box, so it is
 * emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { sampleLine } from './sampleLine';
import { isStale, ShopCartController, shopCartBox } from './shopCart';

const counts = async () =>
  (await ShopCartController.getShopCartListItems('shop')).map(({ count }) => count);

beforeEach(() => shopCartBox.clear());

test('a cart is stale once one line is more than 72 whole hours old', () => {
  // The first date is 72 hours and 59 minutes old, which counts as 72 whole hours and isn't over
  // the limit. The second is exactly 73 hours old.
  const now = Date.parse('2024-01-10T12:00:00Z');
  const fresh = { date: '2024-01-07T11:01:00Z' };
  expect(isStale([fresh], now)).toBe(false);
  expect(isStale([fresh, { date: '2024-01-07T11:00:00Z' }], now)).toBe(true);
});

// A sample line has the limit -1 unless a case sets one, so a new limit alone counts as a change,
// even where the count stays 3. The last case restocks a sold-out line, which starts again at 1.
test.each([
  { stored: { count: 3, maxBuy: 5 }, maxBuy: 5, changed: false, count: 3 },
  { stored: { count: 5 }, maxBuy: 2, changed: true, count: 2 },
  { stored: { count: 3 }, maxBuy: 5, changed: true, count: 3 },
  { stored: { count: 3, maxBuy: 3 }, maxBuy: -1, changed: true, count: 3 },
  { stored: { count: 3 }, maxBuy: 0, changed: true, count: 0 },
  { stored: { count: 0, maxBuy: 0 }, maxBuy: 4, changed: true, count: 1 },
])('a limit of $maxBuy turns $stored into $count', async ({ stored, maxBuy, changed, count }) => {
  await ShopCartController.addItemToShopCart(sampleLine(stored));
  // Price and discount equal those of the sample line, so the limit alone decides whether the line
  // is outdated.
  const offer = { price: 1000, discountPrice: 0, maxBuy };
  const update = ShopCartController.checkAndUpdateCurrentShopCartItem(sampleLine(), offer);
  expect(await update).toBe(changed);
  expect(await counts()).toEqual([count]);
});

test('quick taps on "more" all count, up to the limit, and never create a line', async () => {
  await ShopCartController.addItemToShopCart(sampleLine({ maxBuy: 3 }));
  const more = (id: string) => ShopCartController.changeItemCount(sampleLine({ id }), 1);
  // Started together, without waiting for each other. The count goes from 1 to 2 to 3 and stays
  // there, and product 2 has no line to change.
  await Promise.all([more('1'), more('1'), more('1'), more('2')]);
  expect(await counts()).toEqual([3]);
});

test('a payment takes only the paid items out of the cart', async () => {
  await ShopCartController.addItemToShopCart(sampleLine({ count: 3 }));
  // The count is the number of items paid for: 3 - 1 leaves 2. The second payment leaves 0, which
  // removes the line instead of keeping it empty.
  await ShopCartController.removePaidItems(sampleLine({ count: 1 }));
  expect(await counts()).toEqual([2]);
  await ShopCartController.removePaidItems(sampleLine({ count: 2 }));
  expect(await counts()).toEqual([]);
});
