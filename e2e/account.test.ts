/*
 * Plays through a user's account in a real browser: signing in from a detour, registering, editing
 * the profile, paying for an upgrade, and activating an account or resetting its password. The
 * helpers build on each other: `register` ends on the login page, where `signIn` takes over, and
 * `payForUpgrade` stops right after the bank's button, so that each test can wait for its own
 * outcome. Tests that register use different usernames and so don't rely on each other's accounts.
 * Where a test needs a slow or failing payment check, it intercepts that request.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { codeFor, guestUser } from '../panel/content/accounts.ts';
import { postRoute } from '../panel/content/ids.ts';
import { addressOf, openApp } from './phone.ts';
import { signIn } from './signIn.ts';

test('the VIP section opens for its users once they have signed in, also after a reload', async () => {
  const page = await openApp();
  await page.getByRole('button', { name: 'تیرازان' }).click();
  await page.getByRole('button', { name: 'بخش VIP' }).click();
  await signIn(page);
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
  await page.reload();
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
  // One step back must reach the page from which the section was opened, not the login in between.
  await page.goBack();
  await page.getByRole('heading', { name: 'تیرازان' }).waitFor();
  // `count` doesn't wait and includes hidden elements, so this also rules out a login page that is
  // merely covered.
  expect(await page.getByLabel('پسورد').count()).toBe(0);
});

const post = postRoute('ost', 3);

/**
 * Ends on the login page, with the post as the place that a sign-in would return to.
 */
async function leavePostForLogin(): Promise<Page> {
  const page = await openApp({ at: post });
  await page.getByRole('tab', { name: 'نظرات' }).click();
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByRole('alert').getByRole('button', { name: 'ورود' }).click();
  await page.getByLabel('پسورد').waitFor();
  return page;
}

test('signing in to comment returns to the post', async () => {
  const page = await leavePostForLogin();
  await signIn(page);
  await page.waitForURL(addressOf(post));
  await page.getByRole('button', { name: 'ایجاد نظر' }).click();
  await page.getByLabel('دیدگاه').waitFor();
});

test('backing out of the login forgets the detour: a later sign-in leads home', async () => {
  const page = await leavePostForLogin();
  await page.goBack();
  await page.getByRole('article').waitFor();
  // The login is reached by another way now, so the post that was left before must no longer be
  // the destination.
  await page.goto(addressOf('module/xn_ymcds4a/main'));
  await signIn(page);
  await page.getByRole('button', { name: 'تیرازان' }).waitFor();
});

const account = (pageKind: string) => `module/xn_ymcds4a/${pageKind}`;
const vipSection = 'module/xn_28_29_bkicc9bwe0a8qybq1ahcf/main';
const picture = {
  name: 'me.png',
  mimeType: 'image/png',
  buffer: readFileSync('panel/media/square-2.webp'),
};
/**
 * An intercepted reply has to bring this header itself, or the browser would keep the cross-origin
 * answer from the app.
 */
const anyOrigin = { 'Access-Control-Allow-Origin': '*' };

/** Covered pages keep their fields, so this matches only the visible one. */
const field = (page: Page, label: string) =>
  page.getByLabel(label).filter({ visible: true }).first();
/**
 * Names match as substrings unless `exact` is set: "پرداخت" would also find "پرداخت دوباره", and a
 * click on two matches throws.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const unconfirmedCard = (page: Page) => page.getByText('هنوز تایید نشده است');

/**
 * Has to start on the login page, and returns there without signing in.
 */
async function register(page: Page, username: string): Promise<void> {
  await press(page, 'حساب ندارید؟ ثبت نام');
  await page.getByRole('heading', { name: 'ثبت نام' }).waitFor();
  await field(page, 'جنسیت').selectOption('زن');
  // Labels match as substrings, so this one also fits the username's field below. `field` takes
  // the first match, which relies on the name coming first in the form.
  await field(page, 'نام').fill('نیلا');
  await field(page, 'نام کاربری').fill(username);
  await field(page, 'پسورد').fill('secret1');
  await field(page, 'چگونه با اپلیکیشن').fill('از یک دوست');
  await press(page, 'ثبت نام');
  await page.getByRole('heading', { name: 'ورود به حساب کاربری' }).waitFor();
}

const buy = (page: Page) => page.getByRole('button', { name: 'خرید', exact: true }).first().click();

/**
 * Set `again` when an earlier payment is still unconfirmed, because the app then asks before it
 * starts another.
 */
async function payForUpgrade(page: Page, { again = false } = {}): Promise<void> {
  await buy(page);
  if (again) await press(page, 'پرداخت دوباره');
  await page.getByRole('button', { name: 'درگاه زرین پال' }).click();
  // The next button belongs to the bank's page, so the address has to change first.
  await page.waitForURL(/\/bank\//);
  await press(page, 'پرداخت');
}

test('a newcomer registers, signs in, edits the profile, upgrades and enters the VIP section', async () => {
  const page = await openApp({ at: vipSection });
  await register(page, 'nila');
  await signIn(page, { username: 'nila', password: 'secret1' });
  await page.getByText('امکان دسترسی به این صفحه').waitFor();
  // Signing in isn't enough for this section, but the user must still land at the address first
  // asked for, not at home.
  expect(page.url()).toBe(addressOf(vipSection));

  await page.goto(addressOf(account('main')));
  await page.getByRole('button', { name: 'نیلا' }).click();
  expect(await field(page, 'جنسیت').inputValue()).toBe('زن');
  await field(page, 'نام').fill('نیلا مهر');
  await field(page, 'پسورد').fill('secret2');
  await page.locator('input[type=file]').setInputFiles(picture);
  await press(page, 'ویرایش');
  await page.getByText('اطلاعات شما ذخیره شد').waitFor();
  // The new password must not linger in the form once it is saved.
  expect(await field(page, 'پسورد').inputValue()).toBe('');
  await page.goBack();
  // The longer name can't be matched by the old one, so this proves that the page shows the edited
  // profile.
  await page.getByRole('button', { name: 'نیلا مهر' }).waitFor();
  await page.locator('img[src*="/media/upload-"]').waitFor();

  await press(page, 'ارتقاء حساب کاربری');
  await payForUpgrade(page);
  await page.getByText('حساب شما ارتقا یافت').waitFor();
  await page.getByText('کد پیگیری').waitFor();
  await page.goto(addressOf(vipSection));
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
});

test("an unconfirmed upgrade waits for its payer, and the next user sees nothing of the first's", async () => {
  const payer = { username: 'payer', password: 'secret1' };
  const page = await openApp({ at: account('upgrade_account') });
  await register(page, payer.username);
  await signIn(page, payer);
  // Only the check of the payment fails here; the payment itself goes through as usual.
  const busy = { json: { status: 'failed', msg: 'بانک پاسخ نداد' }, headers: anyOrigin };
  await page.route(/checkUserPayment/, (route) => route.fulfill(busy));
  await payForUpgrade(page);
  await page.getByRole('alert').getByText('بانک پاسخ نداد').waitFor();
  // The unconfirmed payment has to outlast a reload, so it can't live in the page's memory alone.
  await page.reload();
  await unconfirmedCard(page).waitFor();

  // The profile form, with a draft in it, stays open below the pages that follow.
  await page.goto(addressOf(account('edit_profile')));
  await field(page, 'درامای مورد علاقه').fill('یک راز');
  const switchTo = async (user: typeof payer) => {
    await page.goto(addressOf(account('profile')));
    await press(page, 'خروج از حساب کاربری');
    await signIn(page, user);
  };
  await switchTo(guestUser);
  // From here on checks reach the panel again, but while another user is signed in.
  await page.unroute(/checkUserPayment/);
  await page.goBack();
  // The form that was left open must have dropped the payer's draft and taken over the second
  // user's data.
  expect(await field(page, 'درامای مورد علاقه').inputValue()).toBe('');
  expect(await field(page, 'نام').inputValue()).toBe('آرش نیک‌رو');
  await page.goBack();
  await page.getByRole('tab', { name: 'خریدها' }).click();
  await page.getByText('هیچ فاکتور پرداخت شده ای یافت نشد').waitFor();
  // Checked only after the message for an empty list has appeared; before that, a count of 0 would
  // prove nothing.
  expect(await unconfirmedCard(page).count()).toBe(0);

  // No second payment is made, so the section can open only if the first one is confirmed after
  // the payer's return.
  await switchTo(payer);
  await page.goto(addressOf(vipSection));
  await page.getByRole('heading', { name: 'بخش VIP' }).waitFor();
});

test('while an upgrade is being confirmed, its page says so and asks before a second payment', async () => {
  const page = await openApp({ at: account('upgrade_account') });
  await register(page, 'waiting');
  await signIn(page, { username: 'waiting', password: 'secret1' });
  let confirm = () => {};
  // The executor runs at once, so `confirm` already is the real resolver before any request can
  // arrive.
  const confirmed = new Promise<void>((resolve) => (confirm = resolve));
  await page.route(/checkUserPayment/, async (route) => {
    // Each check hangs here until `confirm` is called; later ones then pass straight through.
    await confirmed;
    // The reload has cancelled the first request.
    await route.continue().catch(() => {});
  });
  await payForUpgrade(page);
  await page.getByText('لطفا منتظر بمانید').waitFor();
  await page.goBack();
  await page.getByText('در حال بررسی').waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'تیرازان' }).waitFor();
  await page.goForward();
  // The reload discards the running check, so the app has to start a new one and show the same
  // state again.
  await page.reload();
  await page.getByText('در حال بررسی').waitFor();
  await buy(page);
  // Declining the question must leave the first payment's check running, which is then released.
  await press(page, 'انصراف');
  confirm();
  await page.getByText('حساب شما ارتقا یافت').waitFor();
  // The card may go a little later than the message appears, and `count` alone wouldn't wait for
  // that.
  await expect.poll(() => unconfirmedCard(page).count()).toBe(0);
});

test('a payment that is never confirmed does not hold up the next one', async () => {
  const page = await openApp({ at: account('upgrade_account') });
  await register(page, 'twice');
  await signIn(page, { username: 'twice', password: 'secret1' });
  const refusal = { json: { status: 'failed', msg: 'فاکتور یافت نشد' }, headers: anyOrigin };
  await page.route(/checkUserPayment/, (route) => route.fulfill(refusal));
  // Listening starts before the payment, since the request could otherwise be over before anyone
  // waits for it.
  const firstCheck = page.waitForRequest(/checkUserPayment/);
  await payForUpgrade(page);
  const { factorId } = (await firstCheck).postDataJSON();
  await unconfirmedCard(page).waitFor();

  // From here on the panel doesn't even answer about the first invoice.
  await page.route(/checkUserPayment/, async (route) => {
    // The handler added last runs first, so it replaces the refusal above. A request about the
    // first invoice is neither continued nor fulfilled and stays pending, while others go on to
    // the panel.
    if (route.request().postDataJSON().factorId !== factorId) await route.continue();
  });
  await payForUpgrade(page, { again: true });
  await page.getByText('حساب شما ارتقا یافت').waitFor();
});

test('an account is activated with its code, and its password is reset with another', async () => {
  const page = await openApp({ at: account('main') });
  await register(page, 'mina');
  await page.goto(addressOf(account('activate')));
  await press(page, 'ارسال کد فعال سازی');
  await field(page, 'نام کاربری').fill('mina');
  // Spelled without the space, this is a different button from the one pressed before the username
  // was asked for.
  await press(page, 'ارسال کد فعالسازی');
  await page.getByText('کد فعال سازی ارسال شد').waitFor();
  await page.goto(addressOf(account('activate')));
  // The code is computed from its purpose and the username, so the test needn't receive a message.
  await field(page, 'کد فعال سازی').fill(codeFor('activation', 'mina'));
  await press(page, 'فعال سازی اکانت');
  await page.getByRole('button', { name: 'تیرازان' }).waitFor();
  await page.goto(addressOf(account('main')));
  // The test hasn't called `signIn` so far: activating the account must have signed the user in,
  // or there would be nothing to sign out of.
  await press(page, 'خروج از حساب کاربری');

  await page.goto(addressOf(account('forgot_password')));
  await page.getByText('جهت تغییر رمز عبور').waitFor();
  await field(page, 'نام کاربری').fill('mina');
  await press(page, 'فراموشی رمز عبور');
  await field(page, 'کد تغییر کلمه عبور').fill(codeFor('reset', 'mina'));
  await field(page, 'کلمه عبور جدید').fill('secret2');
  // A repeat that differs must be refused with the form left as it is, so that correcting this one
  // field is enough afterwards.
  await field(page, 'تکرار').fill('secret3');
  await press(page, 'ویرایش رمز عبور');
  await page.getByText('کلمه عبور با تکرار آن یکسان نیست').waitFor();
  await field(page, 'تکرار').fill('secret2');
  await press(page, 'ویرایش رمز عبور');
  await signIn(page, { username: 'mina', password: 'secret2' });
});
