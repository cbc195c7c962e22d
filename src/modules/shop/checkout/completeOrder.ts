import * as v from 'valibot';
import { KivRouter } from '@/core/router/kivRouter';
import { routeOf } from '@/core/router/routeParse';
import { withUser } from '@/core/session/user';
import { dropUserState } from '@/core/state/globalState';
import { boxes } from '@/core/storage/records';
import type { PaymentHandler } from '@/features/payment/paymentHandlers';
import { ShopCartController } from '../cart/shopCart';
import { shopCartState } from '../cart/shopCartState';
import type { Shop } from '../record';
import { addressState } from './addressState';

/** What is stored while the user is at the bank. */
const PaidCart = v.object({
  lines: v.array(
    v.object({ pageId: v.string(), id: v.string(), propertyKey: v.string(), count: v.number() }),
  ),
  /** For the success page. */
  image: v.string(),
  /** Empty for a guest. */
  userId: v.string(),
});
export type PaidCart = v.InferOutput<typeof PaidCart>;

export const successText = 'خرید با موفقیت انجام شد';

/** Removes the paid items from the cart. The user's purchases are refetched. */
export async function clearPaidCart(shop: Shop, { lines, userId }: PaidCart): Promise<void> {
  shopCartState(shop).forgetDiscount();
  await withUser(() => addressState().keepPaid());
  const removals = lines.map(ShopCartController.removePaidItems);
  // The order is valid even if the device's storage fails.
  await Promise.all([...removals, boxes.addressDrafts.delete(userId)]).catch((error) =>
    console.error("A paid order can't be cleared away:", error),
  );
  dropUserState(shop);
}

export function openSuccessPage(shop: Shop, { image }: PaidCart): void {
  const route = routeOf('module', shop.directory, 'success_payment', image);
  void KivRouter.link({ prefix: '' }, route, { pushAndRemoveUntil: true });
}

export const paymentHandlerOf =
  (shop: Shop): PaymentHandler =>
  async (order) => {
    const paid = v.parse(PaidCart, order);
    await clearPaidCart(shop, paid);
    openSuccessPage(shop, paid);
    return true;
  };
