import type { Shop } from '../record';
import { type Setting, usesAppStore } from '../replies';
import type { ShopCart } from './shopCart';

export interface CartTotals {
  /** Before any discount. */
  price: number;
  /** The products' own discounts. */
  priceDifferences: number;
  shippingCost: number;
  tax: number;
  /** What the discount code takes off. */
  reduction: number;
  finalPrice: number;
}

/** Computes every amount of an order. `granted` is the reduction of an accepted discount code. */
export function getFactorPrices(
  { sells }: Pick<Shop, 'sells'>,
  setting: Setting,
  lines: ShopCart[],
  granted = 0,
): CartTotals {
  const sum = (each: (line: ShopCart) => number) =>
    lines.reduce((total, line) => total + each(line) * line.count, 0);
  const price = sum((line) => line.price);
  const base = sum((line) => line.discountPrice || line.price);
  const count = sum(() => 1);
  // An app store charges the product's price and nothing else.
  const adjustable = count > 0 && !usesAppStore(setting);
  const shipped = adjustable && sells === 'goods';
  const shippingCost = shipped ? setting.flat_rate + setting.quantity_rate * count : 0;
  const tax = shipped ? Math.trunc(base * (setting.tax_rate / 100)) : 0;
  const due = base + tax + shippingCost;
  const reduction = adjustable ? Math.min(granted, due) : 0;
  const finalPrice = due - reduction;
  return { price, priceDifferences: price - base, shippingCost, tax, reduction, finalPrice };
}
