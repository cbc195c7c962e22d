/*
 * Plays a customer of the goods shop and the video shop: choosing a variant, filling the cart,
 * searching, signing in, commenting and voting. Two tests go below the level of clicks, one with
 * raw touch events for swipes and one with a shrinking window for the on-screen keyboard. Tests
 * about a certain product open it directly by its goodsId, and signIn expects the login page to be
 * open already.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { goodsId } from '../panel/content/shop/goods.ts';
import { addressOf, openApp } from './phone.ts';
import { signIn } from './signIn.ts';

const goods = 'module/du_zuzi1ruva6vara84d';

test("from the shop's home to a variant in the cart, and back through the bookmarks", async () => {
  const page = await openApp({ at: `${goods}/main` });
  // Playwright refuses to click when a name matches several buttons, and a string also matches as
  // a part of longer names; `first` settles both. Where the part would find the wrong button, the
  // test asks for an exact name instead.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();
  await page.getByRole('button', { name: 'پوشاک', exact: true }).click();
  await button('کیف/کوله').click();
  await page.getByRole('heading', { level: 1, name: 'کیف/کوله' }).waitFor();
  await page.goBack();
  await page.getByRole('heading', { level: 1, name: 'پوشاک' }).waitFor();
  await button(/تی‌شرت طرح غروب/).click();

  const article = page.getByRole('article');
  await page.getByRole('radio', { name: 'خیلی بزرگ' }).check();
  await article.getByText('۴۲۰٬۰۰۰ تومان').waitFor();
  await button('افزودن به سبد خرید').click();
  await button('مشاهده در سبد خرید').waitFor();
  // The size chosen above stays selected, and in this colour it is out of stock. Adding it must be
  // refused with a message, and the cart must still count 1 item, the variant added before.
  await page.getByRole('radio', { name: 'زغالی' }).check();
  await article.getByText('ناموجود').waitFor();
  await button('افزودن به سبد خرید').click();
  await page.getByText('کالایی با ویژگی های انتخابی شما موجود نیست').waitFor();
  await button('سبد خرید، 1 کالا').waitFor();

  await button('بوکمارک').click();
  await page.getByRole('button', { name: 'بوکمارک', pressed: true }).waitFor();
  await page.goto(addressOf('module/xn_mgbb2a8eo69cd/main'));
  await button(/تی‌شرت طرح غروب/).click();
  await page.getByRole('tab', { name: 'مشخصات' }).click();
  await article.getByText('نخ پنبه').waitFor();
});

/**
 * Playwright's touchscreen can only tap, so this sends touch events through Chromium's DevTools
 * protocol. `from` and `to` are horizontal positions in CSS pixels; the height of 740 is near the
 * bottom of the 844 pixel window. The finger passes the midpoint: from 300 to 100, it moves to 200
 * and then to 100.
 */
async function swipe(page: Page, from: number, to: number) {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 740 }] });
  await touch('touchStart', from);
  for (const x of [(from + to) / 2, to]) await touch('touchMove', x);
  // The protocol requires an empty list of points when the last finger lifts.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test("a swipe turns the product's tabs, also below their content, and stops at the first", async () => {
  const page = await openApp({ at: `${goods}/product/${goodsId(1)}` });
  const selected = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor();
  await selected('ویژگی ها');
  // In this right-to-left page, a swipe to the left leads to the previous tab. On the first tab it
  // must do nothing: if it wrapped round to the last, the swipe to the right would return to the
  // first tab, not reach 'توضیحات'.
  await swipe(page, 300, 100);
  await swipe(page, 100, 300);
  await selected('توضیحات');
  await swipe(page, 300, 100);
  await selected('ویژگی ها');
});

test("the home menu's slide leads to the video shop, whose search finds a free video", async () => {
  const page = await openApp();
  // Dispatching the event skips Playwright's checks that the button is in view and holds still,
  // which a slide needn't do.
  await page.getByRole('button', { name: /فروشگاه ویدیو/ }).dispatchEvent('click');
  await page.getByRole('heading', { level: 1, name: 'سوتاریم' }).waitFor();
  await page.getByRole('button', { name: 'جستجو' }).click();
  await page.getByRole('textbox', { name: /جستجو/ }).fill('کوهستان');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { level: 1, name: 'جستجو' }).waitFor();
  await page.getByRole('button', { name: /^مستند آواز کوهستان رایگان/ }).click();
  await page.getByRole('button', { name: 'دانلود قسمت اول' }).waitFor();
  // `count` doesn't wait, so this check means something only after the download button has shown
  // that the page is loaded.
  expect(await page.getByRole('button', { name: 'افزودن به سبد خرید' }).count()).toBe(0);
});

test("a user signs in from a product's comments, and their comment and vote reach the panel", async () => {
  const page = await openApp({ at: `${goods}/product/${goodsId(6)}` });
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByRole('button', { name: 'ورود', exact: true }).click();
  await signIn(page);
  // After the login the user is back at the comments, and the button now opens the form. On the
  // form, a button of the same name sends the comment.
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByRole('textbox', { name: /متن نظر/ }).fill('گرم و سبک است');
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByText('نظر شما با موفقیت ثبت شد').waitFor();
  await page.goto(addressOf(`${goods}/comment/${goodsId(6)}`));
  await page.getByRole('button', { name: /^پسندیدم: 0/ }).click();
  // Waits until the button is enabled again with the new count, so that the reload doesn't
  // interrupt the vote.
  await page.getByRole('button', { name: /^پسندیدم: 1/, disabled: false }).waitFor();
  await page.reload();
  await page.getByText('گرم و سبک است').waitFor();
  await page.getByRole('button', { name: /^پسندیدم: 1/, pressed: true }).waitFor();
});

test('the keyboard hides the checkout button, but not the button that sends a comment', async () => {
  const page = await openApp({ at: `${goods}/product/${goodsId(2)}` });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Imitates the on-screen keyboard by shrinking the window: a keyboard of 300 leaves 544 of 844
  // pixels.
  const keyboard = (height: number) => page.setViewportSize({ width: 390, height: 844 - height });
  await button('افزودن به سبد خرید').click();
  await button('مشاهده در سبد خرید').click();
  await button('ادامه فرایند خرید').waitFor();
  await page.getByRole('textbox', { name: 'کد تخفیف' }).tap();
  await keyboard(300);
  await button('ادامه فرایند خرید').waitFor({ state: 'hidden' });
  // Closing the keyboard leaves the focus in the field.
  await keyboard(0);
  // The button must return although the field still has the focus, so focus alone can't decide
  // whether it is hidden.
  await button('ادامه فرایند خرید').waitFor();

  await page.goto(addressOf(`${goods}/add_comment/${goodsId(2)}/false`));
  await page.getByRole('textbox', { name: /متن نظر/ }).tap();
  await keyboard(300);
  // `isVisible` answers at once. Without this wait, it could pass before the app has noticed the
  // keyboard.
  await page.locator(':root[data-keyboard]').waitFor({ state: 'attached' });
  expect(await button('ایجاد نظر').isVisible()).toBe(true);
});
