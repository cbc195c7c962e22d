/*
 * Takes carts from price check to paid order for both kinds of shop. Each shop has one Orders
 * object, filled with sample purchases at the start and shared by its endpoints. Paying runs in
 * two steps: takeOrder compares the cart with a fresh quote and returns a title and a callback,
 * and the order is added only when that callback runs. The past purchases and single invoices are
 * then read from the same object.
 */
import type { Bank, Order } from '../bank.ts';
import { type Accounts, sampleUser } from '../content/accounts.ts';
import { goodsId } from '../content/shop/goods.ts';
import { type OrderLine, Orders, sampleCode } from '../content/shop/orders.ts';
import { type Store, summaryOf } from '../content/shop/store.ts';
import { videoId } from '../content/shop/videos.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import { Refusal } from '../refusal.ts';
import { cartRequests, FactorRequest, ListRequest } from './checkout.requests.ts';
import { page } from './requestParts.ts';

/** The sample user has ordered goods often enough to fill more than one page. */
export function goodsCheckoutEndpoints(store: Store, bank: Bank): Endpoints {
  // Here n runs from 0 to 22: the first order pairs number 7 with 40, the last 29 with 62. The two
  // ranges do not overlap, so no number occurs twice.
  const past = Array.from({ length: 23 }, (_, n) => [goodsId(7 + n), goodsId(40 + n)]);
  const orders = new Orders(store).addSamples(sampleUser.id, past);
  return {
    ...checkoutEndpoints('goods', orders, bank),
    getFactor: posted(FactorRequest, ({ factor: { userId, factorId } }) => {
      // Searches this user's invoices only, so the id of another user's invoice ends in the 404
      // below.
      const invoice = orders.invoicesOf(userId).find(({ factor_id }) => factor_id === factorId);
      if (!invoice) throw new Refusal(404, `this user has no invoice "${factorId}"`);
      return { ...invoice, order_form: {} };
    }),
  };
}

/** The sample user has bought the second and the fourth video. */
export function videoCheckoutEndpoints(store: Store, bank: Bank): Endpoints {
  const orders = new Orders(store).addSamples(sampleUser.id, [[videoId(2)], [videoId(4)]]);
  return {
    ...checkoutEndpoints('videos', orders, bank),
    getDownloadList: posted(ListRequest, ({ user }) => {
      // A user without purchases gets an empty list. The ids are cut to one page before the
      // products are looked up, so at most 20 lookups follow.
      const ids = page([...(store.purchased.get(user.userId) ?? [])], user);
      return { downloadList: ids.map((id) => summaryOf(store.product(id))) };
    }),
  };
}

function checkoutEndpoints(sells: 'goods' | 'videos', orders: Orders, bank: Bank): Endpoints {
  const { CheckRequest, PayQuery } = cartRequests(sells);
  return {
    checkShopCart: posted(CheckRequest, ({ cart: { products, discount_code } }) => {
      const {
        products: allProducts,
        totalPrice,
        totalDiscount,
      } = orders.quote(products, discount_code);
      // The status concerns the discount code alone; the prices are returned even when it is
      // "failed".
      return { allProducts, totalPrice, totalDiscount, ...verdictOn(discount_code) };
    }),
    'payment/pay': bank.payEndpoint(PayQuery, ({ paymentRequirements, user, amount }) =>
      takeOrder(orders, paymentRequirements, user.userId, amount),
    ),
    previousPurchases: posted(ListRequest, ({ user }) => ({
      previousPurchases: page(orders.invoicesOf(user.userId), user).map(
        ({ factor_id, price, tracking_code, date, date_gregorian }) => ({
          factor_id,
          price,
          tracking_code,
          date,
          date_gregorian,
        }),
      ),
    })),
  };
}

/**
 * Without a code the status is "failed" but the message stays empty, because "&&" returns the
 * empty code itself. Only a wrong code gets the text.
 */
const verdictOn = (code: string) =>
  code === sampleCode
    ? { status: 'success', msg: 'کد تخفیف اعمال شد' }
    : { status: 'failed', msg: code && 'این کد تخفیف معتبر نیست' };

interface Requirements {
  products: OrderLine[];
  discount_code: string;
  postage: string;
  tax: string;
}

function takeOrder(orders: Orders, sent: Requirements, userId: string, amount: number): Order {
  const quote = orders.quote(sent.products, sent.discount_code);
  // A negative "max_buy" means no upper limit, so -1 allows any positive number. With 3, a
  // purchase of 3 passes and 4 does not; with 0 nothing passes.
  const inStock = quote.products.every(
    ({ purchase_number, max_buy }) =>
      +purchase_number > 0 && (max_buy < 0 || +purchase_number <= max_buy),
  );
  if (!inStock) return { declined: 'این تعداد از کالا موجود نیست' };
  // The amounts sent are compared, not used: the quote decides. Postage and tax arrive as text,
  // hence the plus signs.
  if (amount !== quote.price || +sent.postage !== quote.postage || +sent.tax !== quote.tax) {
    return { declined: 'مبلغ سفارش با قیمت کالاها نمی‌خواند' };
  }
  return {
    title: quote.products.map(({ title }) => title).join('، '),
    // The callback keeps the quote made above, so the stored order has the prices that were
    // compared with the payment.
    onPaid: ({ factorId, tracking_code }) =>
      orders.add({ ...quote, userId, factor_id: factorId, tracking_code }),
  };
}

/** A shop's video is sent only to a signed-in user whose app has filled in the address. */
export function expectViewer(url: string, appToken: string, accounts: Accounts): void {
  // Missing parameters do not fail here: the session and user become empty text, "sl" stays
  // undefined, and the test below decides.
  const {
    sl,
    session = '',
    user = '',
  } = Object.fromEntries(new URLSearchParams(url.split('?')[1]));
  if (sl !== appToken || !accounts.bySession(user, session)) {
    throw new Refusal(403, 'video: wrong app token or session');
  }
}
