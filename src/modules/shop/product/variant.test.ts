/*
 * Checks how choices turn into a variant's key, its offer and the shown price. The JSON goes
 * through the Product schema first, because some cases rely on it: null properties must end as
 * none, and a faulty variant as one that isn't available.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { insteadOfPrice, payable, percentOff } from '../price';
import { Product } from '../replies';
import { variantOf } from './variant';

/**
 * The price table has no c1_1_c11_2, which stands for a combination that the shop lacks.
 */
const shirt = {
  real_price: 900,
  max_buy: -1,
  property: [
    { id: 'c1', type: 'color', title: 'رنگ', color_details: [{ text: 'آبی' }, { text: 'سبز' }] },
    // One id starts with the other, and a null entry still counts as a position.
    { id: 'c11', type: 'text', title: 'اندازه', details: ['کوچک', null, 'بزرگ'] },
  ],
  property_of_product: {
    c1_0_c11_0: { real_price: 30_000, discount_price: 20_000, max_buy: -1 },
    c1_0_c11_2: { real_price: 35_000, discount_price: 0, max_buy: 3 },
    c1_1_c11_0: { real_price: 30_000, discount_price: 0, max_buy: 0 },
  },
};

// A property without a choice counts as 0, so { c11: 2 } gives c1_0_c11_2. From 30,000 to 20,000
// is 33.3% off, expected as 33; a discount price of 0 means no discount, so 35,000 stays.
test.each([
  ['the first values by default', shirt, {}, 'c1_0_c11_0', '20000, 33% off'],
  ['its own price for each variant', shirt, { c11: 2 }, 'c1_0_c11_2', '35000, 0% off'],
  ['a sold-out variant', shirt, { c1: 1 }, 'c1_1_c11_0', 'ناموجود'],
  [
    'a listed product whose variant has a fault',
    { ...shirt, images: [5], property_of_product: { c1_0_c11_0: { sku: 123, max_buy: '5' } } },
    {},
    'c1_0_c11_0',
    'ناموجود',
  ],
  ['a variant that the shop lacks', shirt, { c1: 1, c11: 2 }, 'c1_1_c11_2', 'ناموجود'],
  [
    'a sold-out product, whatever its variants say',
    { ...shirt, max_buy: 0 },
    {},
    'c1_0_c11_0',
    'ناموجود',
  ],
  ['a product without properties', { real_price: 900, property: null }, {}, '', '900, 0% off'],
])('shows %s', (_, json, choices, key, shown) => {
  const { propertiesString, offer } = variantOf(v.parse(Product, json), choices);
  const price = offer && `${payable(offer)}, ${percentOff(offer)}% off`;
  expect(propertiesString).toBe(key);
  // The replacement text wins, and the price counts only when there is none.
  expect(insteadOfPrice({ sells: 'goods' }, offer) ?? price).toBe(shown);
});

test('names the chosen values for the cart', () => {
  // If parsing dropped the null entry, index 2 would find nothing and the second name would lack
  // its value. The names are built although this combination has no offer.
  const { propertiesName } = variantOf(v.parse(Product, shirt), { c1: 1, c11: 2 });
  expect(propertiesName).toEqual(['رنگ : سبز', 'اندازه : بزرگ']);
});
