/*
 * Sends the app's forms while the replies are held back, to see what becomes of a form that is
 * left, reopened, refused or accepted in the meantime. The forms table supplies the cases, fill
 * enters a case's values, and hold catches its request and lets the test decide later how it ends.
 * A hold has to be in place before the send button is pressed, and a failed one is removed before
 * the form is sent again.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { guestUser } from '../panel/content/accounts.ts';
import { albumDirectory, musicId } from '../panel/content/album.ts';
import { idOf } from '../panel/content/ids.ts';
import { addressOf, openApp, takeErrors } from './phone.ts';
import { signIn } from './signIn.ts';

const account = 'module/xn_ymcds4a';
const support = 'module/xn_ymcch3cvg9q0ud';

interface FormCase {
  route: string;
  signedIn?: boolean;
  /** What is typed, by label. The first field is checked. */
  typed: Record<string, string>;
  chosen?: Record<string, string>;
  button: string;
  /** A part of the request, whose reply is held back. */
  request: string;
  /** Names the form in a message that arrives on another page. */
  title: string;
  /** Shown after a success. */
  stored: string;
  /** What the first field then holds. */
  left?: string;
}

/**
 * The order inside typed matters: the main test follows the first entry through the locking, the
 * failure and the success.
 */
const forms: Record<string, FormCase> = {
  'a comment': {
    route: `module/ost/comment/${idOf('post', 'ost', 5)}`,
    signedIn: true,
    typed: { دیدگاه: 'چه صدایی' },
    button: 'ایجاد نظر',
    request: '"comment":',
    title: 'ایجاد نظر',
    stored: 'نظر شما با موفقیت ثبت شد',
  },
  'a ticket': {
    route: `${support}/new_ticket`,
    signedIn: true,
    typed: { موضوع: 'صدا قطع می‌شود', پیام: 'وسط آهنگ' },
    button: 'ارسال',
    request: '"addTicket":',
    title: 'ایجاد تیکت جدید',
    stored: 'تیکت شما با موفقیت ثبت شد',
  },
  'an answer to a ticket': {
    route: `${support}/message_list/${idOf('support', 'ticket', 1)}`,
    signedIn: true,
    typed: { 'پاسخ شما': 'باز هم قطع شد' },
    button: 'ارسال',
    request: '"addAnswer":',
    title: 'پاسخ تیکت',
    stored: 'باز هم قطع شد',
  },
  'a profile': {
    route: `${account}/edit_profile`,
    signedIn: true,
    typed: { نام: 'آوا راد', پسورد: 'sample123' },
    button: 'ویرایش',
    request: 'session_key',
    title: 'اطلاعات حساب کاربری',
    stored: 'اطلاعات شما ذخیره شد',
    left: 'آوا راد',
  },
  'a registration': {
    route: `${account}/register`,
    typed: {
      نام: 'نیلا',
      'نام کاربری': 'slow_nila',
      پسورد: 'secret1',
      'چگونه با اپلیکیشن': 'از یک دوست',
    },
    chosen: { جنسیت: 'زن' },
    button: 'ثبت نام',
    request: 'device_uuid',
    title: 'ثبت نام',
    stored: 'ورود به حساب کاربری',
  },
  'a request for a new password': {
    route: `${account}/forgot_password`,
    typed: { 'نام کاربری': 'guest' },
    button: 'فراموشی رمز عبور',
    request: 'active_type_account',
    title: 'فراموشی رمز عبور',
    stored: 'کد تغییر کلمه عبور ارسال شد',
    left: 'guest',
  },
  'a login': {
    route: `${account}/main`,
    typed: { 'نام کاربری': 'sample', پسورد: 'sample123' },
    button: 'ورود',
    request: '"username":"sample"',
    title: 'ورود به حساب کاربری',
    stored: 'خوش آمدید',
  },
};

/**
 * Pages below the top one can stay in the document while hidden, hence the filter. Labels match by
 * a part of their text, so 'نام' also fits 'نام کاربری' and the earlier field wins.
 */
const field = (page: Page, label: string) =>
  page.getByLabel(label).filter({ visible: true }).first();

async function fill(page: Page, { typed, chosen = {} }: FormCase): Promise<void> {
  for (const [label, text] of Object.entries(typed)) await field(page, label).fill(text);
  for (const [label, option] of Object.entries(chosen))
    await field(page, label).selectOption(option);
}

/** Holds back the replies to such requests. Returns functions that let them through or make them fail. */
async function hold(page: Page, { request }: Pick<FormCase, 'request'>) {
  // The promise below runs its callback at once, so this placeholder is replaced before hold
  // returns.
  let answer = (_: 'pass' | 'fail') => {};
  // One answer serves the whole hold: requests that match after it was given get the same answer
  // without waiting.
  const held = new Promise<'pass' | 'fail'>((resolve) => {
    answer = resolve;
  });
  const sent: string[] = [];
  await page.route(/api\/app/, async (route) => {
    const body = route.request().postData() ?? '';
    // Other calls to the API go on as usual, so a test can still sign in or load pages during a
    // hold.
    if (!body.includes(request)) return route.fallback();
    sent.push(body);
    if ((await held) === 'pass') return route.continue();
    // A failure is an empty JSON object with status 200, not a broken connection. The header lets
    // the page read the reply even if the API has another origin.
    await route.fulfill({ json: {}, headers: { 'Access-Control-Allow-Origin': '*' } });
  });
  return { sent, pass: () => answer('pass'), fail: () => answer('fail') };
}

// Leaves and reopens the form twice: while the request is pending, to find it locked with its
// text, and after the failure, to find it open with the same text. Then it sends the form again
// and lets it succeed.
test.each(Object.entries(forms))(
  '%s that is being sent is locked until the reply, a failure keeps it and a success empties it',
  async (_, form) => {
    const page = await openApp({ at: `${account}/main` });
    if (form.signedIn) await signIn(page);
    const [[label, text] = ['', '']] = Object.entries(form.typed);
    // A locator looks its element up at each use, so this one still works after the form has been
    // left and reopened.
    const first = field(page, label);
    const send = page.getByRole('button', { name: form.button, exact: true }).last();
    // Puts a list page before the form in the history. Going back lands there, and its list items
    // show that the form has been left.
    await page.goto(addressOf('module/ost/main'));
    await page.goto(addressOf(form.route));
    await fill(page, form);
    const { sent, fail } = await hold(page, form);
    await send.click();
    await page.goBack();
    await page.getByRole('listitem').first().waitFor();
    await page.goForward();
    await expect.poll(() => first.inputValue()).toBe(text);
    expect(await first.isEditable()).toBe(false);
    // Enter could submit the form without the button. The count of sent requests below shows that
    // it didn't.
    await first.press('Enter');
    await page.goBack();
    await page.getByRole('listitem').first().waitFor();
    fail();
    await page.getByRole('alert').getByText(`${form.title}: `).waitFor();
    expect(sent).toHaveLength(1);
    // Some endpoints' empty replies are logged as errors.
    takeErrors();

    // The old hold has settled on failing, so it would refuse the second attempt too.
    await page.unroute(/api\/app/);
    await page.goForward();
    await expect.poll(() => first.isEditable()).toBe(true);
    expect(await first.inputValue()).toBe(text);
    // A visitor has left, so a password has to be typed again.
    const { پسورد: password } = form.typed;
    // Of the cases that type a password, the profile expects 'sample123' to be kept, while the
    // registration and the login expect an empty field.
    const kept = form.signedIn ? password : '';
    if (password) expect(await field(page, 'پسورد').inputValue()).toBe(kept);
    await fill(page, form);
    await send.click();
    await page.getByText(form.stored).filter({ visible: true }).first().waitFor();
    await page.goto(addressOf('module/ost/main'));
    // Compares by identity, which works because test.each passes on the very object that forms
    // holds.
    if (form === forms['a login']) return;
    await page.goto(addressOf(form.route));
    // A success empties the first field unless the case names what is left, as the profile does
    // with 'آوا راد'.
    await expect.poll(() => first.inputValue()).toBe(form.left ?? '');
  },
);

test('a form that is opened again while it is being sent leads on after the success, once the menu is closed', async () => {
  const page = await openApp({ at: 'module/ost/main' });
  const login = forms['a login'] as FormCase;
  await page.goto(addressOf(login.route));
  await fill(page, login);
  const { pass } = await hold(page, login);
  await page.getByRole('button', { name: 'ورود', exact: true }).click();
  await page.goBack();
  await page.getByRole('listitem').first().waitFor();
  await page.goForward();
  await field(page, 'پسورد').waitFor();
  await page.getByRole('button', { name: 'منو' }).click();
  pass();
  await page.getByText('خوش آمدید').waitFor();
  // The menu is open at this point, so going back closes it, and only then is the button of the
  // next page awaited.
  await page.goBack();
  await page.getByRole('button', { name: 'تیرازان' }).waitFor();
});

test('the next user sees no message about what the one before has sent', async () => {
  const page = await openApp({ at: `${account}/main` });
  await signIn(page);
  const comment = forms['a comment'] as FormCase;
  await page.goto(addressOf(comment.route));
  await fill(page, comment);
  // Matches the comment's request alone, so signing out and signing in as someone else are not
  // held up.
  const { sent, fail } = await hold(page, comment);
  await page.getByRole('button', { name: comment.button }).click();
  // The request has to be under way before the user signs out, or there would be no late reply to
  // test.
  await expect.poll(() => sent.length).toBe(1);
  await page.goto(addressOf(`${account}/profile`));
  await page.getByRole('button', { name: 'خروج از حساب کاربری' }).click();
  await signIn(page, guestUser);
  await page.getByText('خوش آمدید').waitFor({ state: 'detached' });
  // Starts listening before the reply is released, so that it can't slip by unnoticed.
  const reply = page.waitForResponse(/comments\/add/);
  fail();
  await (await reply).finished();
  // A message that must not appear can't be waited for, so the app gets 300 ms in which it could
  // show one.
  await page.waitForTimeout(300);
  expect(await page.getByRole('alert').count()).toBe(0);
  takeErrors();
});

test.each([
  ['accepted', 'pass', 'نظر شما با موفقیت ثبت شد'],
  ['refused again', 'fail', 'نظر شما ثبت شده است، اما امتیاز آن پذیرفته نشد'],
] as const)(
  'a comment whose rating was refused is locked until that is %s',
  async (_, end, message) => {
    const page = await openApp({ at: `${account}/main` });
    await signIn(page);
    await page.goto(addressOf(`module/${albumDirectory}/main`));
    await page.goto(addressOf(`module/${albumDirectory}/add_comment/${musicId(9)}`));
    const text = field(page, 'متن نظر');
    const stars = page.getByRole('slider', { name: 'امتیاز' });
    await text.fill('یک بار');
    await stars.fill('4');
    const comments: string[] = [];
    page.on('request', (sent) => sent.url().includes('comments/add') && comments.push(sent.url()));
    const send = page.getByRole('button', { name: 'ایجاد نظر' });
    // Holds only the rating. The comment itself goes through, which leaves the form half done once
    // the rating fails.
    const first = await hold(page, { request: '"vote":' });
    await send.click();
    first.fail();
    await page.getByRole('alert').waitFor();
    await page.goBack();
    await stars.waitFor({ state: 'detached' });
    await page.goForward();
    await stars.waitFor();
    expect([await text.inputValue(), await text.isEditable()]).toEqual(['یک بار', false]);

    await page.unroute(/api\/app/);
    const second = await hold(page, { request: '"vote":' });
    await send.click();
    // Leaves the form before the answer is given, so the message has to appear on another page.
    await page.goto(addressOf('module/ost/main'));
    // The table's 'pass' or 'fail' picks the function of the same name that hold returned.
    second[end]();
    await page.getByText(message).waitFor();
    await page.goBack();
    await expect.poll(() => text.isEditable()).toBe(true);
    expect(await text.inputValue()).toBe('');
    // The button was pressed twice but the comment went out once, so the second press repeated
    // only the rating.
    expect(comments).toHaveLength(1);
    takeErrors();
  },
);
