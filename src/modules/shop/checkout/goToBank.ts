import { waitFor } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import type { Design } from '@/core/design/design';
import { chooseGateway, type Gateway } from '@/features/payment/chooseGateway';
import { type PayRequest, payInBrowser, placeOrder, startVisit } from '@/features/payment/pay';
import { ShopProductForCheckDiscountReq } from '../cart/checkShopCart';
import { type Order, type Refusal, shopCartState } from '../cart/shopCartState';
import type { ShopWithSetting } from '../price';
import type { Shop } from '../record';
import type { BuyerDetails } from './buyer';
import { completeOrder, type PaidCart } from './completeOrder';

export const showRefusal = ({ refusal, duration }: Refusal): void =>
  void showSnackBar(refusal, { duration });

export interface Checkout extends ShopWithSetting {
  design: Design;
}

const failureText = 'خطا در پرداخت! لطفا مجدد تلاش نمایید';
const noReplyText =
  'پاسخی نرسید و شاید سفارش شما ثبت شده باشد. پیش از تلاش دوباره، از فروشگاه بپرسید.';

/** Lets the user choose a gateway, then orders what the cart holds at that moment. */
export async function goToBank(
  checkout: Checkout,
  getBuyer: () => Promise<BuyerDetails>,
): Promise<void> {
  const isHere = startVisit();
  const gateway = await chooseGateway(checkout.design, checkout.shop.gateways);
  if (!gateway) return;
  const buyer = await getBuyer();
  const order = () => orderCart(checkout, gateway, buyer, isHere);
  // An order on delivery is final: another tab has to wait until it has emptied the cart.
  if (gateway !== 'paymentOnDelivery') await order();
  else await navigator.locks.request(`order ${checkout.shop.id}`, order);
}

async function orderCart(
  { shop, setting, design }: Checkout,
  gateway: Gateway,
  buyer: BuyerDetails,
  isHere: () => boolean,
): Promise<void> {
  const state = shopCartState(shop);
  const order = await state.shopCartRequiredChanges(setting);
  // Going back or signing out while the panel is slow cancels the order.
  if (!isHere()) return;
  if ('refusal' in order) return showRefusal(order);
  const request = { module: shop, query: payQuery(shop, order, gateway, buyer), failureText };
  const image = setting.success_payment_image;
  const paid = { lines: order.lines, image, userId: buyer.userId ?? '' };
  if (gateway === 'paymentOnDelivery') return payOnDelivery(design, shop, request, paid);
  state.keepDiscount();
  await payAtBank(shop, request, paid);
}

async function payAtBank(shop: Shop, request: PayRequest, order: PaidCart): Promise<void> {
  showSnackBar('در حال اتصال به درگاه پرداخت');
  const result = await payInBrowser({ ...request, order });
  if (result.status === 'failed') showFailure(shop, result.message);
}

async function payOnDelivery(design: Design, shop: Shop, request: PayRequest, paid: PaidCart) {
  // The browser asks before it reloads: the reply would be lost, and the user might order again.
  window.onbeforeunload = () => true;
  const placing = placeOrder({ ...request, noReplyText }).finally(() => {
    window.onbeforeunload = null;
  });
  // The order counts even if the dialog's code can't be loaded.
  const result = await waitFor(design, 'لطفا منتظر بمانید...', placing).catch(() => placing);
  if (result.status === 'failed') showFailure(shop, result.message);
  if (result.status === 'accepted') await completeOrder(shop, paid);
}

function showFailure(shop: Shop, message: string): void {
  showSnackBar(message, { duration: 8000 });
  // The panel declines an amount that was computed from an outdated setting.
  void shopCartState(shop).setting.getWithCurrentState();
}

const payQuery = (shop: Shop, order: Order, gateway: Gateway, buyer: BuyerDetails) => ({
  paymentRequirements: JSON.stringify(ShopPaymentRequirementReq(shop, order)),
  gateway,
  user: JSON.stringify(buyer),
  amount: String(order.totals.finalPrice),
  orderId: '',
  token: '',
  sku: '',
});

const ShopPaymentRequirementReq = (shop: Shop, { lines, code, totals }: Order) => ({
  products: lines.map((line) => ShopProductForCheckDiscountReq(shop, line)),
  discount_code: code,
  postage: shop.sells === 'goods' ? String(totals.shippingCost) : '',
  tax: shop.sells === 'goods' ? String(totals.tax) : '',
});
