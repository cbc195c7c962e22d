import { farsiCount } from '@/core/text/digits';
import type { Shop } from './record';
import type { Offer, Setting } from './replies';

export interface ShopWithSetting {
  shop: Shop;
  setting: Setting;
}

/** What the customer pays for one unit. */
export const payable = ({ real_price, discount_price }: Offer): number =>
  discount_price || real_price;

/** The whole percent off, rounded down; 0 without a discount. */
export const percentOff = ({ real_price, discount_price }: Offer): number =>
  real_price && discount_price ? Math.trunc(100 - (discount_price * 100) / real_price) : 0;

/** The text shown instead of a price, if any. `offer` is missing for an unknown variant. */
export function insteadOfPrice({ sells }: Pick<Shop, 'sells'>, offer?: Offer): string | undefined {
  if (sells === 'videos') return offer?.real_price ? undefined : 'رایگان';
  return offer?.max_buy ? undefined : 'ناموجود';
}

export const currencyOf = (setting?: Setting): string => setting?.currency_farsi || 'تومان';

export const priceText = (amount: number, setting?: Setting): string =>
  `${farsiCount(amount)} ${currencyOf(setting)}`;
