/*
 * Checks the cart's sums and age limit as pure functions, and its changes through the stored box.
 * The controller's calls write to disk, so the cart is emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { boxes, type ShopCart } from './records';
import { cartTotals, isStale, ShopCartController } from './shopCart';

const line = (part: Partial<ShopCart>): ShopCart => ({
  pageId: 'shop',
  id: '1',
  propertyKey: '',
  properties: [],
  title: 'کتاب',
  imageType: 'network',
  image: '',
  price: 1000,
  discountPrice: 0,
  count: 1,
  maxBuy: -1,
  date: '',
  sku: '',
  ...part,
});

beforeEach(() => boxes.shopCart.clear());

test('a cart costs what its units cost, each after its own discount', () => {
  const lines = [line({ count: 3 }), line({ discountPrice: 800, count: 2 })];
  // 3 × 1000 + 2 × 1000 = 5000. A `discountPrice` of 0 means no discount, so to be paid are 3 ×
  // 1000 + 2 × 800 = 4600.
  expect(cartTotals(lines)).toEqual({
    shopCartItemCount: 5,
    itemsPrice: 5000,
    itemsDiscountPrice: 4600,
    discountDifference: 400,
  });
  expect(cartTotals([]).itemsPrice).toBe(0);
});

test('a cart is stale once one line is more than 72 whole hours old', () => {
  const now = Date.parse('2024-01-10T12:00:00Z');
  // 72 hours and 59 minutes before `now`, which rounds down to 72. One minute more makes 73.
  const fresh = { date: '2024-01-07T11:01:00Z' };
  expect(isStale([fresh], now)).toBe(false);
  expect(isStale([fresh, { date: '2024-01-07T11:00:00Z' }], now)).toBe(true);
});

// The prices always match, so only `maxBuy` decides. An unchanged offer leaves even a count above
// the limit alone, and -1 sets no limit.
test.each([
  { stored: { count: 7, maxBuy: 5 }, limit: 5, asked: 7, changed: false, count: 7 },
  { stored: { count: 5 }, limit: 2, asked: 5, changed: true, count: 2 },
  { stored: { count: 3 }, limit: 5, asked: 3, changed: true, count: 3 },
  { stored: { count: 3, maxBuy: 1 }, limit: -1, asked: 3, changed: true, count: 3 },
])('an offer that allows $limit turns $stored into $count', async (row) => {
  await ShopCartController.addItemToShopCart(line(row.stored));
  const offer = { price: 1000, discountPrice: 0, maxBuy: row.limit, purchaseNumber: row.asked };
  const update = ShopCartController.checkAndUpdateCurrentShopCartItem(offer, 'shop', '1', '');
  expect(await update).toBe(row.changed);
  // The key ends in a hyphen because the property key is empty.
  expect((await boxes.shopCart.get('shop-1-'))?.count).toBe(row.count);
});

test('two quick taps on "more" count twice, and a product that is not in the cart stays out', async () => {
  await ShopCartController.addItemToShopCart(line({}));
  const more = () => ShopCartController.changeItemCount(1, 'shop', '1', '');
  await Promise.all([more(), more()]);
  expect((await boxes.shopCart.get('shop-1-'))?.count).toBe(3);
  // The error is thrown before anything is written.
  await expect(ShopCartController.changeItemCount(1, 'shop', '2', '')).rejects.toThrow();
  expect((await boxes.shopCart.open()).size).toBe(1);
});
