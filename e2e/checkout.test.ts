/*
 * Plays through purchases in the two shops of the catalogue, from the cart to the outcome of the
 * payment. The usual path is `addToCart`, which ends in the cart, then `giveAddress` for goods,
 * which ends at the choice of gateway, then the bank's page and the way back. Around it, tests
 * cancel, double-tap, reload, cut off scripts and open a second tab, to show that an order is
 * placed once and that a cart is emptied only by a payment that went through. Cart, code and
 * address are kept by the browser, so tabs of one context share them.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { guestUser } from '../panel/content/accounts.ts';
import { goodsId } from '../panel/content/shop/goods.ts';
import { sampleCode } from '../panel/content/shop/orders.ts';
import { videoId } from '../panel/content/shop/videos.ts';
import { addressOf, openApp, takeErrors } from './phone.ts';
import { signIn } from './signIn.ts';

const goods = 'module/du_zuzi1ruva6vara84d';
const videos = 'module/xn_vardenox';
const login = 'module/xn_ymcds4a/main';
const support = 'module/xn_ymcch3cvg9q0ud/main';

/**
 * Takes the last match, because a sheet or form may repeat the name of a button that is already on
 * the page. `exact` has no effect when the name is a pattern.
 */
const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
/**
 * Serves as an assertion: it fails by timeout when no visible element has the text. Hidden copies
 * are skipped, and `first` allows the text to appear more than once.
 */
const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();
const field = (page: Page, name: RegExp) => page.getByRole('textbox', { name });
const proceed = (page: Page) => tap(page, 'ادامه فرایند خرید');

/**
 * Leaves the page at the cart of the product's shop. A variant is named only when the default one
 * won't do.
 */
async function addToCart(page: Page, product: string, variant?: string) {
  await page.goto(addressOf(product));
  if (variant) await page.getByRole('radio', { name: variant }).check();
  await tap(page, 'افزودن به سبد خرید');
  await tap(page, 'مشاهده در سبد خرید');
}

async function applyCode(page: Page) {
  await field(page, /کد تخفیف/).fill(sampleCode);
  await tap(page, 'ثبت کد');
  await see(page, 'مبلغ تخفیف اعمال شده');
}

/**
 * Must start in the cart: the first `proceed` opens the address form, the second submits it. The
 * ampersand and the Persian digits are there to show that such input gets through.
 */
async function giveAddress(page: Page) {
  await proceed(page);
  await field(page, /^آدرس/).fill('تهران، کوچه‌ی ۱ & ۲');
  await field(page, /کد پستی/).fill('1234567890');
  await field(page, /نام و نام/).fill('سارا راد');
  await field(page, /شماره همراه/).fill('۰۹۱۲۳۴۵۶۷۸۹');
  await proceed(page);
}

/** Serves the app as if its owner had entered this gateway for both shops in the catalogue. */
async function openWithGateway(gateway: string): Promise<Page> {
  const page = await openApp({ at: login });
  await page.route(/assets\/shops-.*\.js/, async (route) => {
    const response = await route.fetch();
    // In a replacement string `$&` stands for the matched text, so with `idpay` the script reads
    // `gateways:{idpay:{use:"1"},` followed by the entries it already had.
    const body = (await response.text()).replaceAll('gateways:{', `$&${gateway}:{use:"1"},`);
    await route.fulfill({ response, body });
  });
  // The route affects only later requests, so the app has to load its scripts again.
  await page.reload();
  return page;
}

test('goods are bought: variant, count, code, address, bank, success, invoice', async () => {
  const page = await openApp({ at: login });
  await signIn(page);
  // This shop has no gateway, so the purchase stops here, and the video stays behind to show later
  // that each shop has its own cart.
  await addToCart(page, `${videos}/product/${videoId(1)}`);
  await proceed(page);
  await see(page, 'در حال حاضر هیچ درگاه پرداختی فعال نیست.');
  await addToCart(page, `${goods}/product/${goodsId(1)}`, 'خیلی بزرگ');
  await applyCode(page);
  await tap(page, 'یکی بیشتر');
  // 2 x 420,000, less a tenth, plus 9% tax and 40,000 postage.
  await see(page, '۸۷۱٬۶۰۰ تومان');
  await giveAddress(page);
  await tap(page, 'درگاه زرین پال');
  // The bank is asked for the sum shown in the cart: 840,000 − 84,000 + 75,600 + 40,000 = 871,600.
  // The tax is taken on the price before the discount. Here the digits are Latin, in the cart they
  // are Persian.
  await see(page, '871,600 تومان');
  await tap(page, 'پرداخت');
  await see(page, 'خرید با موفقیت انجام شد');
  // The query with which the bank returned must be gone, or a reload would present the same
  // payment again.
  expect(new URL(page.url()).search).toBe('');

  await page.goto(addressOf(`${goods}/my_shopping_list`));
  await tap(page, /۸۷۱٬۶۰۰/);
  await see(page, 'بنفش - خیلی بزرگ');
  await page.goto(addressOf(`${goods}/shop_cart`));
  await see(page, 'سبد خرید شما خالی است!');
  await page.goto(addressOf(`${videos}/shop_cart`));
  // Paying for the goods has emptied their cart alone.
  await see(page, 'کنسرت شب‌های روشن');

  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  await proceed(page);
  // The address of the first order is filled in for the next one.
  await expect.poll(() => field(page, /کد پستی/).inputValue()).toBe('1234567890');
});

test('a guest who cancels at the bank keeps the cart, the code and the address', async () => {
  const page = await openApp();
  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  // A code that was only typed is applied by the first tap.
  await field(page, /کد تخفیف/).fill(sampleCode);
  // This tap only applies the code; the step to the address form is taken by the first tap in
  // `giveAddress`.
  await proceed(page);
  await see(page, 'مبلغ تخفیف اعمال شده');
  await giveAddress(page);
  await tap(page, 'درگاه زرین پال');
  // The pattern accepts only Latin digits, as the bank's page writes them. The sum is kept to show
  // that the second attempt asks for the same, with the discount still counted.
  const amount = await page.getByText(/^[\d,]+ تومان$/).innerText();
  // As on a slow phone, the app learns of the failure before React's scheduler gets a turn.
  await page.addInitScript(() => {
    const { postMessage } = MessagePort.prototype;
    MessagePort.prototype.postMessage = function (message) {
      // Holds back messages until a second after the document started: one posted at 300 ms waits
      // 700 ms, one posted after 1000 ms is not held back further. The script takes effect with
      // the next document, so it is added before the bank sends the user back.
      setTimeout(() => postMessage.call(this, message), Math.max(0, 1000 - performance.now()));
    };
  });
  await tap(page, 'انصراف');
  await see(page, 'خطا در پرداخت! لطفا مجدد تلاش نمایید');
  await page.reload();
  await expect.poll(() => field(page, /^آدرس/).inputValue()).toBe('تهران، کوچه‌ی ۱ & ۲');
  await proceed(page);
  await tap(page, 'درگاه زرین پال');
  await see(page, amount);

  // Opening the success page by hand shows its text but must leave the cart and its code alone.
  await page.goto(addressOf(`${goods}/success_payment/x`));
  await see(page, 'خرید با موفقیت انجام شد');
  await page.goto(addressOf(`${goods}/shop_cart`));
  await see(page, 'مبلغ تخفیف اعمال شده');
});

test('an order on delivery is placed once, however fast the taps', async () => {
  const page = await openWithGateway('paymentOnDelivery');
  const orders: string[] = [];
  // Records the method of each payment request, so a second order would show up as a second entry.
  page.on('request', (sent) => sent.url().includes('payment/pay') && orders.push(sent.method()));
  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  await giveAddress(page);
  await page.getByRole('button', { name: 'پرداخت هنگام تحویل' }).dblclick();
  await see(page, 'خرید با موفقیت انجام شد');
  expect(orders).toEqual(['POST']);
  await tap(page, 'بازگشت به صفحه اصلی');
  await page.goto(addressOf(`${goods}/shop_cart`));
  await see(page, 'سبد خرید شما خالی است!');
});

test('while the bank is loading no second order can be placed, and leaving the page cancels it', async () => {
  const page = await openApp();
  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  await giveAddress(page);
  // Status 204 leaves the app on screen, as a bank does that is slow to answer.
  const bank = 'https://bank.example/';
  await page.route(bank, (route) => route.fulfill({ status: 204 }));
  const json = { status: true, paymentLink: bank };
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(/payment\/pay/, (route) => route.fulfill({ json, headers }));
  // Both start together, so the bank's answer can't arrive before anyone waits for it.
  await Promise.all([page.waitForResponse(bank), tap(page, 'درگاه زرین پال')]);
  const button = page.locator('button[type=submit][form]');
  expect(await button.isDisabled()).toBe(true);
  // Browsers fire `pageshow` when a page is shown again, for example on the way back from the
  // bank; the app then has to allow another attempt.
  await page.evaluate(() => dispatchEvent(new Event('pageshow')));
  await expect.poll(() => button.isDisabled()).toBe(false);

  // The route added last is asked first, so this one replaces the 204 answer. It never responds,
  // which keeps the navigation pending.
  await page.route(bank, () => {});
  const leave = { from: bank, to: `#/${support}` };
  await page.evaluate(({ from, to }) => {
    // As soon as the app heads for the bank, the user moves to the support page. The timeout lets
    // the navigation begin before the hash changes. The comparison needs the full address with its
    // final slash.
    navigation.addEventListener('navigate', ({ destination }) => {
      if (destination.url === from) setTimeout(() => (location.hash = to));
    });
  }, leave);
  await button.click();
  const cancelled = page.waitForEvent('requestfailed');
  // Without `noWaitAfter` the click might wait for a navigation that never completes.
  await page.getByRole('button', { name: 'درگاه زرین پال' }).click({ noWaitAfter: true });
  expect((await cancelled).url()).toBe(bank);
  await page.getByRole('heading', { name: 'پشتیبانی' }).waitFor();
});

test('a video is locked, bought after a sign-in, downloaded and played', async () => {
  const page = await openWithGateway('idpay');
  await page.goto(addressOf(`${videos}/videos/${videoId(5)}`));
  await page.getByRole('img', { name: 'خریداری نشده' }).first().waitFor();
  await addToCart(page, `${videos}/product/${videoId(5)}`);
  await proceed(page);
  await tap(page, 'رفتن به صفحه ورود');
  await signIn(page, guestUser);
  // Signing in does not resume the purchase, so the cart has to be confirmed again.
  await proceed(page);
  await tap(page, 'درگاه آی دی پی');
  await tap(page, 'پرداخت');
  await see(page, 'خرید با موفقیت انجام شد');

  await page.goto(addressOf(`${videos}/my_shopping_list`));
  await see(page, 'کد رهگیری');
  await page.getByRole('tab', { name: 'دانلودها' }).click();
  await tap(page, /^سریال شهر بی‌خواب/);
  await tap(page, 'دانلود قسمت اول');
  await page.getByRole('button', { name: 'پخش قسمت اول' }).waitFor();
  await page.goto(addressOf(`${videos}/videos/${videoId(5)}`));
  await page.reload();
  await tap(page, 'پخش قسمت اول');
  // A `blob:` source shows that the downloaded copy is used after the reload, and a time above
  // zero that it is really playing.
  await page.waitForFunction(() => {
    const video = document.querySelector<HTMLVideoElement>('video[src^="blob:"]');
    return video && video.currentTime > 0;
  });
});

test('a second tab cannot order a cart that the first has paid for', async () => {
  const page = await openApp();
  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  await giveAddress(page);
  // A page of the same context shares the stored cart, as a second tab does.
  const second = await page.context().newPage();
  await second.goto(addressOf(`${goods}/address/1/sku`));
  await second.getByRole('button', { name: 'ادامه فرایند خرید' }).waitFor();
  await tap(page, 'درگاه زرین پال');
  await tap(page, 'پرداخت');
  await see(page, 'خرید با موفقیت انجام شد');
  // The second tab is not reloaded; it has to notice by itself that the cart was paid for.
  await see(second, 'سبد خرید شما خالی است!');
});

test('the outcome of a payment waits for the connection, and a reload does not lose it', async () => {
  const page = await openApp();
  await addToCart(page, `${goods}/product/${goodsId(2)}`);
  await giveAddress(page);
  await tap(page, 'درگاه زرین پال');
  // Cuts off the script that handles the return from the bank, as a lost connection would. After
  // it is restored, the next step's script is cut off instead, so the outcome has to survive a
  // failure at either stage.
  await page.route(/paymentReturn-.*\.js/, (route) => route.abort());
  await tap(page, 'پرداخت');
  await see(page, 'خطا! لطفا دوباره تلاش کنید.');
  await page.unroute(/paymentReturn-.*\.js/);
  await page.route(/completeOrder-.*\.js/, (route) => route.abort());
  await page.reload();
  await see(page, 'خطا! لطفا دوباره تلاش کنید.');
  takeErrors();
  await page.unroute(/completeOrder-.*\.js/);
  // The retry has to load the script that failed before and finish the order without another
  // reload. Only then may the payment's query leave the address.
  await tap(page, 'تلاش دوباره');
  await see(page, 'خرید با موفقیت انجام شد');
  expect(new URL(page.url()).search).toBe('');
});
