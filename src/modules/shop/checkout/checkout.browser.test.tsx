/*
 * Drives the shop in a real browser, from the cart through the address form to the payment, and
 * covers invoices and videos as well. The page stack is started once and shared by the tests,
 * while each test renders it anew over a fake `fetch` that answers from `replies`. A test sets
 * `replies` before it opens a page and may change it midway, to play a panel that recovers, fails
 * or answers late. Pages opened earlier can still be on the stack, so a lookup may have to take
 * the last match.
 */
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { goodsShop, videoShop } from '@/catalogue/shops';
import { show } from '@/components/testing/stage';
import { browser } from '@/core/device/browser';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { moduleTemplate } from '@/core/router/moduleTemplate';
import { LoginController } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { boxes } from '@/core/storage/records';
import { settings } from '@/settings';
import { sampleLine } from '../cart/sampleLine';
import { ShopCartController } from '../cart/shopCart';
import { shopCartState } from '../cart/shopCartState';
import { goodsShopPages, videoShopPages } from '../shopPages';

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

/**
 * In the replacement text of `String.replace`, `$&` stands for the matched part. This key
 * therefore reaches a video's address unchanged only if it's inserted literally.
 */
const user = { userId: '7', sessionKey: 'key$&' };

/** By endpoint. One without a reply can't be reached, and a promise is a panel that is slow. */
let replies: Record<string, object>;
/**
 * The requested addresses in order. A test may empty the list to look at later requests only.
 */
let calls: URL[];

const button = (name: string) => page.getByRole('button', { name });
/**
 * Doesn't wait for the page to open: the assertions that follow retry until it's there.
 */
const open = (route: string, options = {}) =>
  void KivRouter.link({ prefix: '' }, `module/${route}`, options);

beforeAll(async () => {
  // Any user left in storage is removed before the session is restored, so the first test starts
  // as a guest.
  await LoginController.remove();
  await restoreSession();
  const templates = [
    moduleTemplate({
      pages: goodsShopPages,
      directories: ['goods', goodsShop.directory],
      instance: async () => goodsShop,
    }),
    moduleTemplate({
      pages: videoShopPages,
      directories: ['videos'],
      instance: async () => videoShop,
    }),
  ];
  // On a busy machine, compiling a page takes longer than an assertion waits.
  const { videos, factors_list_str1 } = videoShopPages;
  await Promise.all(
    [goodsShopPages.address, videos, factors_list_str1].map((kind) => kind?.view()),
  );
  KivRouter.setup({ templates });
  pageStack.start('module/goods/success_payment/');
});

beforeEach(() => {
  calls = [];
  // Keeps expected failures out of the output and records them: the last test reads what was
  // logged.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    calls.push(new URL(String(url)));
    // The slashes make the whole name count, so `pay` can't match an endpoint that merely contains
    // it.
    const reply = Object.entries(replies).find(([name]) => String(url).includes(`/${name}/`));
    // Awaiting the reply lets a test hold a request open with a promise, and make it fail by
    // rejecting that promise.
    return reply ? Response.json(await reply[1]) : Promise.reject(new Error('offline'));
  });
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
});

afterEach(async () => {
  // Signs out while the mocks are still in place, so a request that this sets off can't reach the
  // network.
  await LoginController.remove();
  vi.restoreAllMocks();
});

test('after a retry and a sign-in, the account form orders what the cart holds', async () => {
  await ShopCartController.addItemToShopCart(sampleLine({ pageId: goodsShop.id, count: 2 }));
  replies = {};
  // The route says 1 while the order will cost 2500, which is what makes `agreeOnAmount` ask later
  // on.
  open('goods/address/1/sku');
  await expect.element(button('تلاش دوباره')).toBeVisible();
  replies = {
    shopGeneral: { setting: { connect_to_login: 'connectToLogin', flat_rate: '500' } },
    getUserProfile: { user: { fullname: 'آوا' } },
    checkShopCart: { allProducts: [] },
    pay: { status: false, msg: 'درگاه بسته است' },
  };
  await button('تلاش دوباره').click();
  await expect.element(button('رفتن به صفحه ورود')).toBeVisible();
  await LoginController.add(user);
  await expect.element(page.getByLabelText('نام و نام')).toHaveValue('آوا');
  // The profile has supplied the name only, so unanswered required questions stop this submit.
  await button('ادامه فرایند خرید').click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('خطا های فرم را برطرف کنید');
  await page.getByLabelText('جنسیت').selectOptions('زن');
  await page.getByLabelText('چگونه').fill('از دوستم');
  // The cart has shown another amount, so the user is asked until they agree to the new one.
  for (const answer of ['انصراف', 'ادامه خرید']) {
    // Declining stores no agreement, so the second round meets the same question.
    await button('ادامه فرایند خرید').click();
    await expect.element(page.getByText('۲٬۵۰۰ تومان')).toBeVisible();
    await button(answer).click();
  }
  await button('درگاه زرین پال').click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('درگاه بسته است');
  // The agreement to 2500 is kept in the tab's preferences, so this attempt goes straight to the
  // gateways. Emptying the list keeps the first payment request from satisfying the poll.
  calls = [];
  await button('ادامه فرایند خرید').click();
  await button('درگاه زرین پال').click();
  await expect.poll(() => calls.some(({ pathname }) => pathname.includes('/pay/'))).toBe(true);

  // The amount may have been declined because the setting has changed.
  await expect.poll(() => calls.at(-1)?.pathname).toContain('/shopGeneral/');
  // The refetched setting is the last request, so the payment is the one before it.
  const query = Object.fromEntries(calls.at(-2)?.searchParams ?? []);
  expect(query.amount).toBe('2500');
  // The values follow the order of `accountFields`, with the user id at the end. The chosen gender
  // is sent as '1' rather than as its text, and skipped questions arrive as empty text, not as
  // null.
  expect(Object.values(JSON.parse(query.user ?? ''))).toEqual([
    'آوا',
    '1',
    '',
    '',
    'از دوستم',
    '7',
  ]);
});

test('a visitor who signs in at the address form keeps what they have typed', async () => {
  replies = {
    shopGeneral: { setting: { order_form: { address: '1', fullname: '1' } } },
    getUserProfile: { user: { fullname: 'آوا' } },
  };
  await ShopCartController.addItemToShopCart(sampleLine({ pageId: goodsShop.id }));
  await shopCartState(goodsShop).setting.getWithCurrentState();
  open('goods/address/2/sku', { pushReplacement: true });
  await page.getByLabelText('آدرس').last().fill('تهران');
  await LoginController.add(user);
  // The name is awaited first: once it has arrived, the profile has been merged in, and only then
  // does an intact address prove that suggestions don't overwrite typed text.
  await expect.element(page.getByLabelText('نام و نام')).toHaveValue('آوا');
  await expect.element(page.getByLabelText('آدرس')).toHaveValue('تهران');
});

test('a typed address is stored in the background, until its guest signs in', async () => {
  replies = { shopGeneral: { setting: { order_form: { address: '1' } } } };
  await ShopCartController.addItemToShopCart(sampleLine({ pageId: goodsShop.id }));
  await shopCartState(goodsShop).setting.getWithCurrentState();
  open('goods/address/3/sku', { pushReplacement: true });
  await page.getByLabelText('آدرس').last().fill('شیراز');
  // The tab isn't really hidden here, so both the property and the event have to be imitated for
  // the listener in `addressState` to store the draft.
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.poll(() => boxes.addressDrafts.get('')).toMatchObject({ address: 'شیراز' });
  await LoginController.add(user);
  // A guest's draft that outlived the sign-in would be suggested to the next guest on this device.
  await expect.poll(() => boxes.addressDrafts.get('')).toBeUndefined();
});

test('invoices are requested for a signed-in user only, and a failure is no empty list', async () => {
  replies = {};
  open('videos/factors_list_str1');
  await expect.element(button('رفتن به صفحه ورود')).toBeVisible();
  // A guest's visit must not even try a request, so the list has to be empty rather than hold a
  // failed call.
  expect(calls).toEqual([]);
  await LoginController.add(user);
  await expect.element(button('تلاش دوباره')).toBeVisible();
  replies = {
    previousPurchases: { previousPurchases: [{ factor_id: 'f', tracking_code: 'T-1' }] },
  };
  await button('تلاش دوباره').click();
  await expect.element(page.getByText('T-1')).toBeVisible();
  // The tracking code is shown as text and must not be something to tap.
  expect(button('T-1').elements()).toEqual([]);
});

/**
 * The 1000 has to match the price of one sample line under an empty setting. `orderOnDelivery`
 * doesn't answer the question about a changed amount, so another number would leave it waiting for
 * a button that isn't there.
 */
const checkout = `${goodsShop.directory}/address/1000/sku`;

/** Sends the address form, and closes the dialog that waits for the reply. */
async function orderOnDelivery() {
  await button('ادامه فرایند خرید').last().click();
  await button('پرداخت هنگام تحویل').click();
  const dialog = page.getByText('لطفا منتظر بمانید');
  await expect.element(dialog).toBeVisible();
  // Closes the dialog only. The request goes on, and `payOnDelivery` still deals with its result.
  pageStack.pop();
  await expect.element(dialog).not.toBeInTheDocument();
}

test.each([
  ['the success page, in the checkout', checkout, button('بازگشت به صفحه اصلی')],
  ['a message, on another page', 'videos/factors_list_str1', page.getByRole('alert')],
])('an order on delivery ends with %s', async (_, next, success) => {
  vi.spyOn(goodsShop, 'gateways', 'get').mockReturnValue({ paymentOnDelivery: { use: '1' } });
  await ShopCartController.addItemToShopCart(sampleLine({ pageId: goodsShop.id }));
  let accept = (_: object) => {};
  // A promise runs its executor at once, so `accept` is already the real resolver when the next
  // line runs.
  const pay = new Promise<object>((resolve) => (accept = resolve));
  replies = { shopGeneral: { setting: {} }, checkShopCart: { allProducts: [] }, pay };
  await shopCartState(goodsShop).setting.getWithCurrentState();
  open(checkout);
  await orderOnDelivery();
  // Moves on before the reply arrives, because `isAtCheckout` looks at the page that is open at
  // that moment.
  open(next);
  accept({ status: true });
  await expect.element(success).toBeVisible();
  // Holds for both endings: `payOnDelivery` clears the cart before it shows any sign of success,
  // so nothing more has to be awaited.
  expect(await ShopCartController.getShopCartListItems(goodsShop.id)).toEqual([]);
});

test('the cart shows why an order has failed, not that its discount code is unconfirmed', async () => {
  vi.spyOn(goodsShop, 'gateways', 'get').mockReturnValue({ paymentOnDelivery: { use: '1' } });
  await ShopCartController.addItemToShopCart(sampleLine({ pageId: goodsShop.id }));
  let lose = (_: Error) => {};
  const pay = new Promise<object>((_, reject) => (lose = reject));
  const checkShopCart = { status: 'success', totalDiscount: 100, allProducts: [] };
  replies = { shopGeneral: { setting: {} }, checkShopCart, pay };
  const state = shopCartState(goodsShop);
  // The shop's state is shared, so a confirmed code left behind would lower the prices of later
  // tests.
  onTestFinished(() => state.forgetDiscount());
  await Promise.all([state.setting.getWithCurrentState(), state.checkDiscountCode('NARVIL10')]);
  open(`${goodsShop.directory}/shop_cart`);
  await expect.element(page.getByText('مبلغ تخفیف')).toBeVisible();
  // The price of 1000 less the discount of 100 gives 900, so no question about the amount comes
  // up.
  open(`${goodsShop.directory}/address/900/sku`);
  await orderOnDelivery();
  pageStack.pop();
  await expect.element(page.getByLabelText('کد تخفیف')).toBeVisible();
  // From here on a new check of the code would fail as well, and its message would take the place
  // of the one about the order.
  replies = {};
  lose(new Error('offline'));
  await expect.element(page.getByRole('alert')).toHaveTextContent('پاسخی نرسید');
  // The time in which a check at once would have failed.
  await new Promise((resolve) => setTimeout(resolve, 300));
  await expect.element(page.getByRole('alert')).toHaveTextContent('پاسخی نرسید');
});

/** Opens a cart of one line, types the code and taps the order's button. */
async function orderWithCode(code: string) {
  const line = sampleLine({ pageId: goodsShop.id });
  await ShopCartController.addItemToShopCart(line);
  await shopCartState(goodsShop).setting.getWithCurrentState();
  open(`${goodsShop.directory}/shop_cart`, { pushReplacement: true });
  await page.getByLabelText('کد تخفیف').last().fill(code);
  const order = button('ادامه فرایند خرید').last();
  await order.click();
  // The caller can change the count of this same line and tap the same button again.
  return { line, order };
}

/** The codes that the panel has been asked about. The check of an order has none. */
const checkedCodes = () =>
  vi
    .mocked(fetch)
    .mock.calls.filter(([url]) => String(url).includes('/checkShopCart/'))
    .map(([, request]) => JSON.parse(String(request?.body)).cart.discount_code);

/**
 * An answer that turns the code down, unlike a missing reply, which leaves the code undecided.
 */
const refused = { status: 'failed' };

// After the title come the typed code, the reply to its check, the count at the second tap and the
// codes asked about over both taps. An empty code at the end is the order's own check, so the
// order has gone ahead. The second row ends with the code instead: the larger cart calls for a new
// check, and its refusal holds the order back again.
test.each<[string, string, object | undefined, number, string[]]>([
  ['checked again after a failure', 'NARVIL10', undefined, 1, ['NARVIL10', 'NARVIL10', '']],
  ['checked again for a larger cart', 'NARVIL10', refused, 2, ['NARVIL10', 'NARVIL10']],
  ['not checked again for the same cart', 'NARVIL10', refused, 1, ['NARVIL10', '']],
  ['not checked if it is too short', 'NAR', refused, 1, ['']],
])('before an order, a typed code is %s', async (_, code, reply, count, checked) => {
  replies = { shopGeneral: { setting: {} }, ...(reply && { checkShopCart: reply }) };
  const { line, order } = await orderWithCode(code);
  // The count is set, not added, so a count of 1 leaves the cart as it was.
  await ShopCartController.addItemToShopCart({ ...line, count });
  await order.click();
  await expect.poll(checkedCodes).toEqual(checked);
});

test('leaving the cart while a typed code is checked cancels the order', async () => {
  replies = { shopGeneral: { setting: {} } };
  const { order } = await orderWithCode('NARVIL10');
  await expect.element(page.getByRole('alert')).toHaveTextContent('خطا');
  let fail = (_: Error) => {};
  // Keeps the second check open until the page has been left.
  const checkShopCart = new Promise<object>((_, reject) => (fail = reject));
  replies = { checkShopCart };
  await order.click();
  open('videos/factors_list_str1');
  await expect.element(button('رفتن به صفحه ورود')).toBeVisible();
  fail(new Error('offline'));
  await expect.element(page.getByRole('alert')).toHaveTextContent('کد تخفیف: خطا');
  // The time in which the order would have gone on.
  await new Promise((resolve) => setTimeout(resolve, 300));
  // Had the order gone on, an empty code would follow as the third entry, as it does after two
  // failures in the table above.
  expect(checkedCodes()).toEqual(['NARVIL10', 'NARVIL10']);
});

/**
 * With `download_video` at '0' the tests find a play button, and with '1' a download button. The
 * placeholders in the address are filled in when one is tapped.
 */
const bought = (download_video: string) => ({
  setting: { download_video },
  product: {
    userPurchasedItem: true,
    videos: [{ name: 'یک', video: '/{pageId}/{sl}/{session}/{userId}.mp4' }],
  },
});
const address = `/${videoShop.id}/${settings.appToken}/key$&/7.mp4`;

test("a video's address is filled in at the tap, for whoever is signed in then", async () => {
  replies = { shopGeneral: bought('0') };
  open('videos/videos/p1');
  await button('پخش یک').click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('لازم است ابتدا لاگین کنید');
  await LoginController.add(user);
  // The page hasn't been opened again since the guest's tap, yet the address must now hold the new
  // user's key and id.
  await button('پخش یک').click();
  await expect.poll(() => document.querySelector('video')?.getAttribute('src')).toBe(address);
});

test("a failed download logs nothing of the video's address", async () => {
  replies = { shopGeneral: bought('1') };
  const download = vi.spyOn(browser, 'download');
  // The error quotes the full address, session key included, so logging it as it is would make the
  // last assertion fail.
  download.mockImplementation(({ url }) => Promise.reject(new Error(`No file at ${url}`)));
  await LoginController.add(user);
  open('videos/videos/p2');
  await button('دانلود یک').click();
  await expect.element(page.getByRole('alert')).toHaveTextContent('خطا در دانلود فایل!');
  expect(download.mock.lastCall?.[0]).toMatchObject({
    url: address,
    name: `${videoShop.id}p20.mp4`,
  });
  // Turning the calls into text brings in the messages of logged errors, where the key would show
  // up.
  expect(String(vi.mocked(console.error).mock.calls)).not.toContain(user.sessionKey);
});
