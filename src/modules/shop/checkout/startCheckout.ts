/*
 * Carries a cart from its button to the next step of the purchase. The typed code goes first, then
 * the cart is checked, and the resulting order decides whether a refusal, an address page or a
 * payment follows. The address route carries the price from the checked order, and a video payment
 * takes its amount from there too.
 */
import { openDialog } from '@/components/overlay/overlays';
import { during, startVisit } from '@/core/page/visit';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { routeOf } from '@/core/router/routeParse';
import { withUser } from '@/core/session/user';
import { tabPreferences } from '@/core/storage/preferences';
import { signIn } from '@/features/signIn/detour';
import { type Order, shopCartState } from '../cart/shopCartState';
import { getLoggedInUserData, ShopUserPaymentInfoReq } from './buyer';
import { agreedAmount, type Checkout, goToBank, showRefusal } from './goToBank';

/**
 * The cart's button: submits a typed code, checks the cart, then asks for the address of goods or the
 * payment of videos. `submitCode` resolves with whether the order may go on.
 */
export async function startCheckout(
  checkout: Checkout,
  submitCode: () => Promise<boolean>,
): Promise<unknown> {
  const { shop, setting } = checkout;
  // Read before the waits below, to compare with the top of the stack after them.
  const { top } = pageStack;
  const visit = startVisit();
  // The order of these two matters: a false from `submitCode` short-circuits, so the cart isn't
  // checked after a code that stops the order.
  const order =
    (await during(visit, submitCode())) &&
    (await during(visit, shopCartState(shop).shopCartRequiredChanges(setting)));
  // The next step doesn't open over the side menu either.
  if (!order || pageStack.top !== top) return undefined;
  // A refusal returns before the removal below, so the stored agreed amount survives it.
  if ('refusal' in order) return showRefusal(order);
  tabPreferences.remove(agreedAmount(shop));
  return shop.sells === 'goods' ? askForAddress(checkout, order) : payForVideos(checkout, order);
}

function askForAddress({ shop }: Checkout, { totals, lines }: Order): void {
  const price = String(totals.finalPrice);
  // An order without lines sends an empty text as its sku.
  const route = routeOf('module', shop.directory, 'address', price, lines[0]?.sku ?? '');
  void KivRouter.link({ prefix: '' }, route);
}

async function payForVideos(checkout: Checkout, { totals }: Order): Promise<void> {
  const { isLogin, userId = '', fullname } = await withUser((user) => user);
  if (isLogin) {
    // The callback leaves the profile request to `goToBank`. If the profile has no user, the
    // session's full name fills in.
    return goToBank({ ...checkout, amount: totals.finalPrice }, async () => {
      const profile = await getLoggedInUserData();
      return ShopUserPaymentInfoReq(profile?.user ?? { fullname }, userId);
    });
  }
  const message = 'جهت انجام فرایند خرید، لازم است ابتدا لاگین کنید';
  const agreed = await openDialog(checkout.design, { message, buttons: ['رفتن به صفحه ورود'] });
  if (agreed) void signIn();
}
