/*
 * Runs `ShopCartState` against the stored cart and a mocked `fetch` that plays the panel. The
 * setup before a test stores one line of three pieces, 3000 in total, and creates a new state. A
 * test then queues panel replies, submits codes or changes the cart, and compares the resulting
 * order or refusal. Replies are used up in the order of the requests, so a queue must follow the
 * state's own sequence: the check of the cart first, then, if the reduction needs renewing, the
 * check of the code.
 */
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { goodsShop } from '@/catalogue/shops';
import { LoginController } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { Setting } from '../replies';
import { sampleLine } from './sampleLine';
import { type ShopCart, ShopCartController, shopCartBox } from './shopCart';
import { cartTexts, ShopCartState } from './shopCartState';

/**
 * The minimum price and the working hours are enforced only where `sells` is 'goods', so the tests
 * of both depend on this base shop.
 */
const shop = { ...goodsShop, id: 'shop' };
const setting = v.parse(Setting, { min_order_price: '1000' });
/**
 * Agrees with the stored sample line, so a reply with this product changes nothing. A `max_buy` of
 * 0 would make the line unorderable.
 */
const offer = { id: '1', property: '', real_price: 1000, discount_price: 0, max_buy: -1 };
const grants = (totalDiscount: number) => ({ status: 'success', totalDiscount, msg: 'اعمال شد' });

let state: ShopCartState;
/**
 * One entry per recorded request, added before the reply is chosen, so lost connections count too.
 */
let codesSent: string[];
/** The panel's next replies. Without one, the connection fails. */
let replies: object[];

// `replies` isn't emptied here: a test that depends on the queue assigns its own.
beforeEach(async () => {
  await shopCartBox.clear();
  await ShopCartController.addItemToShopCart(sampleLine({ count: 3 }));
  state = new ShopCartState(shop);
  codesSent = [];
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    // A request whose body has no `cart` throws here and so fails without using up a reply.
    codesSent.push(JSON.parse(String(request?.body)).cart.discount_code);
    return replies.length > 0
      ? Response.json(replies.shift())
      : Promise.reject(new Error('offline'));
  });
});

afterEach(() => {
  // Also removes the code from the tab's preferences, from which the next test's `ShopCartState`
  // would otherwise restore it.
  state.forgetDiscount();
  vi.restoreAllMocks();
});

const belowMinimum = 'حداقل مبلغ خرید این فروشگاه 1000 تومان می باشد';

// The columns are the case, the changes to the sample line, the panel's products and the expected
// refusal, where undefined means that the order goes through. The sold-out line agrees with the
// panel's reply, but `#order` still refuses it because its `maxBuy` is 0.
test.each<[string, Partial<ShopCart>, object[] | undefined, string | undefined]>([
  ['a total at the minimum', {}, [offer], undefined],
  ['a total below the minimum', { price: 999 }, [], belowMinimum],
  ['a product that has no line', {}, [{ ...offer, id: '2', real_price: 5 }], undefined],
  ['a new price', {}, [{ ...offer, real_price: 1200 }], cartTexts.updated],
  ['a product without a price', {}, [{ id: '1' }], cartTexts.failed],
  ['a reply without products', {}, undefined, cartTexts.failed],
  [
    'a line that is still sold out',
    { count: 0, maxBuy: 0 },
    [{ ...offer, max_buy: 0 }],
    cartTexts.updated,
  ],
])('the check before paying meets %s', async (_, line, allProducts, refusal) => {
  // Replaces the three stored pieces instead of adding to them, hence the expected total of 1000.
  await ShopCartController.addItemToShopCart(sampleLine(line));
  replies = [{ allProducts }];
  const outcome = await state.shopCartRequiredChanges(setting);
  expect(outcome).toMatchObject(refusal ? { refusal } : { totals: { finalPrice: 1000 } });
});

/** The panel's check of a cart that needs no change. */
const unchanged = { allProducts: [] };
const order = () => state.shopCartRequiredChanges(setting);

test('a refused code and a lost connection leave the accepted code in the order', async () => {
  replies = [grants(300), { status: 'failed', msg: 'نامعتبر' }];
  // All three are submitted at once. The state's queue sends them one by one, so the third finds
  // no reply left and fails.
  const messages = ['FIRST1', 'SECOND', 'THIRD3'].map((code) => state.checkDiscountCode(code));
  expect(await Promise.all(messages)).toEqual(['اعمال شد', 'نامعتبر', cartTexts.failed]);
  replies = [unchanged];
  // 3000 - 300 = 2700. One reply is enough, because the lines are still those the reduction was
  // granted for.
  expect(await order()).toMatchObject({ code: 'FIRST1', totals: { finalPrice: 2700 } });
});

test('the reduction is requested again for other lines, and dropped only if it is refused', async () => {
  replies = [grants(300), unchanged, grants(400), unchanged];
  await state.checkDiscountCode('FIRST1');
  await ShopCartController.changeItemCount(sampleLine(), 1);
  // Four pieces cost 4000, less the new 400. The different reduction causes no refusal, since the
  // earlier one was granted for other lines.
  expect(await order()).toMatchObject({ totals: { finalPrice: 3600 } });
  await ShopCartController.changeItemCount(sampleLine(), 1);
  // After an outage the code is kept, but it doesn't block the order either.
  expect(await order()).toEqual({ refusal: cartTexts.failed });
  // The cart's check succeeds and the code's check fails for the second time in a row, so the
  // order goes on at 5 × 1000 without a code.
  replies = [unchanged];
  expect(await order()).toMatchObject({ code: '', totals: { finalPrice: 5000 } });
  replies = [unchanged, { status: 'failed' }];
  expect(await order()).toEqual({ refusal: cartTexts.codeDropped });
  replies = [unchanged];
  expect(await order()).toMatchObject({ code: '', totals: { finalPrice: 5000 } });
  // Codes alternate with the empty entries of the plain cart checks. The last order sends no code,
  // because the refusal before it removed the code.
  expect(codesSent.join()).toBe('FIRST1,,FIRST1,,FIRST1,,FIRST1,,FIRST1,');
});

// With 'new', the lines are the same but the reduction falls from 300 to 200, so the first order
// is refused to show the new price and the second one passes at 2800.
test.each<[string, object, string | undefined, object]>([
  ['same', grants(300), undefined, { code: 'FIRST1', totals: { finalPrice: 2700 } }],
  ['new', grants(200), cartTexts.updated, { code: 'FIRST1', totals: { finalPrice: 2800 } }],
  ['lost', { status: 'failed' }, cartTexts.codeDropped, { code: '', totals: { finalPrice: 3000 } }],
])(
  'after a failed order, the code is checked anew, and the reduction is %s',
  async (_, reply, refusal, next) => {
    replies = [grants(300)];
    await state.checkDiscountCode('FIRST1');
    state.renewTerms();
    // The third reply serves the second order, which doesn't ask about the code again: by then it
    // is either confirmed or gone.
    replies = [unchanged, reply, unchanged];
    expect(await order()).toMatchObject(refusal ? { refusal } : next);
    expect(await order()).toMatchObject(next);
  },
);

test('an accepted code survives restarts until its user leaves', async () => {
  // A new state reads the code from the tab's preferences. Doing so twice shows that reading
  // doesn't use it up.
  const codeAfterRestart = () => new ShopCartState(shop).discount.value?.code;
  replies = [grants(300)];
  await state.checkDiscountCode('FIRST1');
  expect([codeAfterRestart(), codeAfterRestart()]).toEqual(['FIRST1', 'FIRST1']);
  // A user whom another test file has left signed in would send a session check.
  await LoginController.remove();
  await restoreSession();
  await LoginController.add({ userId: '7', sessionKey: 'key' });
  expect(state.discount.value?.code).toBe('FIRST1');
  // The user leaves while the second code is being checked. The departure forgets the first code,
  // and the late grant of 400 must not be stored for whoever comes next.
  vi.mocked(fetch).mockImplementationOnce(async () => {
    await LoginController.remove();
    return Response.json(grants(400));
  });
  await state.checkDiscountCode('SECOND');
  expect([state.discount.value, codeAfterRestart()]).toEqual([undefined, undefined]);
});

test('a cart that changes during its check is shown to the user first', async () => {
  // The count goes from 3 to 4 after the lines were read for the check, so the order's lines
  // differ from the checked ones even though the panel reports no change.
  vi.mocked(fetch).mockImplementationOnce(async () => {
    await ShopCartController.changeItemCount(sampleLine(), 1);
    return Response.json(unchanged);
  });
  expect(await order()).toEqual({ refusal: cartTexts.updated });
});

test('a closed shop takes no order', async () => {
  const times = { shopTimeAz1: '00:00', shopTimeTa1: '00:00' };
  // Without fake timers this replaces only the date, so promises and timeouts run on. Noon is
  // minute 720, outside a range that starts and ends at minute 0.
  vi.setSystemTime('2024-01-10T12:00');
  const closed = await state.shopCartRequiredChanges({
    ...setting,
    times: { ...setting.times, ...times },
  });
  vi.useRealTimers();
  expect(closed).toMatchObject({ refusal: expect.stringContaining('ساعات کار فروشگاه') });
  // The working hours are checked before anything is sent.
  expect(codesSent).toEqual([]);
});
