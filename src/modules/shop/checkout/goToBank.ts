import { openDialog, waitFor } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import type { Design } from '@/core/design/design';
import { during, startVisit } from '@/core/page/visit';
import { pageStack } from '@/core/router/kivRouter';
import { parseRoute } from '@/core/router/routeParse';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { tabPreferences } from '@/core/storage/preferences';
import { chooseGateway, type Gateway } from '@/features/payment/chooseGateway';
import { type PayRequest, payInBrowser, placeOrder } from '@/features/payment/pay';
import { ShopProductForCheckDiscountReq } from '../cart/checkShopCart';
import { cartTexts, type Order, type Refusal, shopCartState } from '../cart/shopCartState';
import { priceText, type ShopWithSetting } from '../price';
import type { Shop } from '../record';
import type { BuyerDetails } from './buyer';
import { clearPaidCart, openSuccessPage, type PaidCart, successText } from './completeOrder';

export const showRefusal = ({ refusal, duration }: Refusal): void =>
  void showSnackBar(refusal, { duration });

export interface Checkout extends ShopWithSetting {
  design: Design;
}

interface Payment extends Checkout {
  /** What the user expects to pay. */
  amount: number;
}

type GetBuyer = () => Promise<BuyerDetails>;

const failureText = 'خطا در پرداخت! لطفا مجدد تلاش نمایید';
const noReplyText =
  'پاسخی نرسید و شاید سفارش شما ثبت شده باشد. پیش از تلاش دوباره، از فروشگاه بپرسید.';

/** Lets the user choose a gateway, then orders what the cart holds at that moment. */
export async function goToBank(payment: Payment, getBuyer: GetBuyer): Promise<void> {
  const { shop, design } = payment;
  const visit = startVisit();
  const amount = await during(visit, agreeOnAmount(payment));
  const gateway = amount !== undefined && (await chooseGateway(design, shop.gateways));
  if (!gateway) return;
  const prepare = () => prepareOrder({ ...payment, amount }, gateway, getBuyer, visit);
  // An order on delivery is final: all others have to wait until it has emptied the cart.
  const cart = `order ${shop.id}`;
  if (gateway === 'paymentOnDelivery') {
    const order = async () => payOnDelivery(payment, await prepare());
    await navigator.locks.request(cart, order);
  } else {
    const checked = navigator.locks.request(cart, { mode: 'shared' }, prepare);
    await payAtBank(shop, await during(visit, checked));
  }
}

const payNewAmount = 'ادامه خرید';

/** The preference that holds the last amount that the user has agreed to since they left the cart. */
export const agreedAmount = ({ id }: Shop): string => `agreed_amount_${id}`;

/** Returns what the order costs now. If that is new to the user, they are asked first. */
async function agreeOnAmount({ shop, setting, design, amount }: Payment) {
  const { top } = pageStack;
  const order = await shopCartState(shop).currentOrder(setting);
  if (pageStack.top !== top) return undefined;
  if ('refusal' in order) return void showRefusal(order);
  const { finalPrice } = order.totals;
  const known = [`${amount}`, tabPreferences.get(agreedAmount(shop))];
  if (known.includes(`${finalPrice}`)) return finalPrice;
  const price = priceText(finalPrice, setting);
  const message = `مبلغ قابل پرداخت تغییر کرده و اکنون ${price} است. ادامه می‌دهید؟`;
  const answer = await openDialog(design, { message, buttons: ['انصراف', payNewAmount] });
  if (answer !== payNewAmount) return undefined;
  tabPreferences.set(agreedAmount(shop), `${finalPrice}`);
  return finalPrice;
}

/** An order that the panel has checked. There is none after a refusal, or if the user has moved on. */
type CheckedOrder = { request: PayRequest; paid: PaidCart } | undefined;

async function prepareOrder(
  { shop, setting, amount }: Payment,
  gateway: Gateway,
  getBuyer: GetBuyer,
  visit: AbortSignal,
): Promise<CheckedOrder> {
  const buyer = await during(visit, getBuyer());
  const order =
    buyer && (await during(visit, shopCartState(shop).shopCartRequiredChanges(setting)));
  if (!order) return undefined;
  if ('refusal' in order) return void showRefusal(order);
  if (order.totals.finalPrice !== amount) return void showRefusal({ refusal: cartTexts.updated });
  const image = setting.success_payment_image;
  return {
    request: { module: shop, query: payQuery(shop, order, gateway, buyer), failureText },
    paid: { lines: order.lines, image, userId: buyer.userId ?? '' },
  };
}

async function payAtBank(shop: Shop, order: CheckedOrder): Promise<void> {
  if (!order) return;
  showSnackBar('در حال اتصال به درگاه پرداخت');
  const result = await payInBrowser({ ...order.request, order: order.paid });
  if (result.status === 'failed') showFailure(shop, result.message);
}

async function payOnDelivery({ shop, design }: Checkout, order: CheckedOrder): Promise<void> {
  if (!order) return;
  // The browser asks before it reloads: the reply would be lost, and the user might order again.
  window.onbeforeunload = () => true;
  const placing = placeOrder({ ...order.request, noReplyText }).finally(() => {
    window.onbeforeunload = null;
  });
  // The order counts even if the dialog's code can't be loaded.
  const result = await waitFor(design, 'لطفا منتظر بمانید...', placing).catch(() => placing);
  if (result.status === 'accepted') await clearPaidCart(shop, order.paid);
  if (!isBuyerHere(order.paid)) return;
  if (result.status === 'failed') showFailure(shop, result.message);
  else if (isAtCheckout(shop)) openSuccessPage(shop, order.paid);
  else showSnackBar(successText, { lasting: true });
}

/** The next user gets no message about the order. */
const isBuyerHere = ({ userId }: PaidCart): boolean =>
  !userId || userId === LoginRegisterModule.currentAppUser.value.userId;

/** The success page replaces all others, so it mustn't open over whatever the buyer has gone on to. */
function isAtCheckout({ directory }: Shop): boolean {
  const { command } = parseRoute(pageStack.page?.route ?? '') ?? {};
  return ['address', 'shop_cart'].some((kind) => command === `module/${directory}/${kind}`);
}

function showFailure(shop: Shop, message: string): void {
  showSnackBar(message, { duration: 8000 });
  shopCartState(shop).renewTerms();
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
