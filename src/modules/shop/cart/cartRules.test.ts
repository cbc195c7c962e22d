/*
 * Checks the amounts of an order and the shop's opening hours with tables of cases. The settings
 * go through the Setting schema first, so the cases start from texts, as in the charges below, and
 * also cover their conversion.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { Setting } from '../replies';
import { getFactorPrices } from './cartTotals';
import { sampleLine } from './sampleLine';
import { checkTimes } from './workingHours';

const charges = { flat_rate: '10000', quantity_rate: '5000', tax_rate: '9' };
/**
 * Three units: the price is 2 * 5000 + 4345 = 14,345 and the discounted base 2 * 4000 + 4345 =
 * 12,345. Postage is 10,000 + 3 * 5000 = 25,000, and 9% tax on the base is 1111.05, cut to 1111.
 * Together, base, postage and tax make 38,456.
 */
const lines = [
  sampleLine({ price: 5000, discountPrice: 4000, count: 2 }),
  sampleLine({ price: 4345 }),
];

test.each([
  {
    name: 'goods pay postage per item and tax on their discounted price',
    totals: {
      price: 14_345,
      priceDifferences: 2000,
      shippingCost: 25_000,
      tax: 1111,
      finalPrice: 38_456,
    },
  },
  {
    name: 'a code is taken off after the tax',
    granted: 2000,
    totals: { tax: 1111, finalPrice: 36_456 },
  },
  {
    name: 'a code never pays the buyer',
    granted: 90_000,
    totals: { reduction: 38_456, finalPrice: 0 },
  },
  {
    name: 'videos have no charges',
    sells: 'videos' as const,
    granted: 345,
    totals: { finalPrice: 12_000 },
  },
  {
    name: 'an app store charges the bare price',
    gateways: { myket: { use: '1' } },
    granted: 345,
    totals: { shippingCost: 0, tax: 0, reduction: 0, finalPrice: 12_345 },
  },
  {
    name: 'a sold-out line costs nothing',
    only: [sampleLine({ count: 0 })],
    totals: { finalPrice: 0 },
  },
])('$name', ({ sells, gateways, granted, only = lines, totals }) => {
  const setting = v.parse(Setting, { ...charges, gateways });
  // Compares just the amounts that a case names; the others may have any value.
  expect(getFactorPrices({ sells: sells ?? 'goods' }, setting, only, granted)).toMatchObject(
    totals,
  );
});

// The closing minute still counts as open: 13:00 passes and 13:01 is refused. Hours that end
// earlier than they start run past midnight, so 01:59 lies within 22:00 to 02:00. Hours that can't
// be read refuse nobody.
test.each([
  ['09:00 13:00 16:00 21:00', '13:00', undefined],
  ['09:00 13:00 16:00 21:00', '13:01', '09:00 - 13:00 , 16:00 - 21:00'],
  ['09:00 13:00 16:00 21:00', '16:00', undefined],
  [' 13:00 16:00 21:00', '10:00', '16:00 - 21:00'],
  ['22:00 02:00', '23:30', undefined],
  ['22:00 02:00', '01:59', undefined],
  ['22:00 02:00', '12:00', '22:00 - 02:00'],
  ['morning 13:00', '20:00', undefined],
  ['', '03:00', undefined],
])('with the hours "%s", at %s the refusal names %s', (hours, time, named) => {
  // A leading space makes the first opening time empty, and times missing at the end are
  // undefined.
  const [shopTimeAz1, shopTimeTa1, shopTimeAz2, shopTimeTa2] = hours.split(' ');
  const { times } = v.parse(Setting, {
    times: { shopTimeAz1, shopTimeTa1, shopTimeAz2, shopTimeTa2 },
  });
  // Without a zone, this text is read as local time.
  const refusal = checkTimes(times, new Date(`2024-01-10T${time}`));
  expect(refusal).toBe(named && `ساعات کار فروشگاه: ${named}`);
});
