import * as v from 'valibot';
import { ApiMan, isReady } from '@/core/api/apiMan';
import { count, list, text } from '@/core/api/fields';
import { panelUrl } from '@/core/api/panelUrl';
import type { Shop } from '../record';
import { type ShopCart, ShopCartController } from './shopCart';

const ShopCheckDiscountProductRes = v.object({
  id: text,
  property: text,
  // Required: a missing price must not make a line free.
  real_price: v.number(),
  discount_price: count,
  max_buy: v.nullish(v.number(), -1),
});
type ShopCheckDiscountProductRes = v.InferOutput<typeof ShopCheckDiscountProductRes>;

const ShopCheckDiscountCodeRes = v.object({
  allProducts: v.nullish(list(ShopCheckDiscountProductRes)),
  totalDiscount: count,
  /** "success" when the discount code is accepted. */
  status: text,
  msg: text,
});

export type CartCheck = v.InferOutput<typeof ShopCheckDiscountCodeRes> & {
  /** The reply changed a stored line. */
  changed: boolean;
};

/** A line as the panel takes it, in a cart check and in an order. */
export const ShopProductForCheckDiscountReq = ({ sells }: Shop, line: ShopCart) => ({
  id: line.id,
  purchase_number: String(line.count),
  propertyOfProduct: sells === 'goods' ? line.propertyKey : undefined,
});

/**
 * Checks the lines and a discount code with the panel, and stores the current offers. Returns
 * undefined on failure.
 */
export async function checkShopCart(
  shop: Shop,
  lines: ShopCart[],
  code = '',
): Promise<CartCheck | undefined> {
  const products = lines.map((line) => ShopProductForCheckDiscountReq(shop, line));
  const setup = { url: panelUrl(shop, 'checkShopCart'), schema: ShopCheckDiscountCodeRes };
  const result = await ApiMan.get(setup, { cart: { products, discount_code: code } });
  const reply = isReady(result) ? result.resData : undefined;
  if (!reply) return undefined;
  const changes = await Promise.all((reply.allProducts ?? []).map((each) => apply(shop, each)));
  return { ...reply, changed: changes.includes(true) };
}

function apply(shop: Shop, product: ShopCheckDiscountProductRes): Promise<boolean> {
  const { id, real_price: price, discount_price: discountPrice } = product;
  const [propertyKey, maxBuy] =
    shop.sells === 'goods' ? [product.property, product.max_buy] : ['', 1];
  return ShopCartController.checkAndUpdateCurrentShopCartItem(
    { pageId: shop.id, id, propertyKey },
    { price, discountPrice, maxBuy },
  );
}
