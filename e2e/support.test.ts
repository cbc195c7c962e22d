/*
 * Drives the support module in a real browser page through its accessible names, so the checks
 * follow what a user can see and press. The tests cover opening and answering a ticket, keeping
 * one user's data from the next, sending after a refusal, and paging after a failure. They usually
 * start signed in through `openSignedIn`, and act on the page with the small locator helpers.
 * Where a failure is needed, `answerOnce` must be called before the action that sends the request.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { guestUser } from '../panel/content/accounts.ts';
import { idOf } from '../panel/content/ids.ts';
import { openApp, takeErrors } from './phone.ts';
import { signIn } from './signIn.ts';

const support = 'module/xn_ymcch3cvg9q0ud';
const prompt = 'ورود به صفحه لاگین';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const replyField = (page: Page) => page.getByRole('textbox', { name: 'پاسخ شما' });
const subjectField = (page: Page) => page.getByRole('textbox', { name: 'موضوع' });

const attach = (page: Page, buffer: Buffer) =>
  page
    .getByLabel('افزودن ضمیمه')
    .setInputFiles({ name: 'log.txt', mimeType: 'text/plain', buffer });

/** Stubs the reply to the next support request. */
const answerOnce = (page: Page, json: unknown, status = 200) => {
  // The CORS header lets the page read the stubbed reply if the request is cross-origin. Without
  // it the browser would report a network failure instead of this status and body.
  const reply = { json, status, headers: { 'Access-Control-Allow-Origin': '*' } };
  // With `times: 1` the stub is used up by one request, so a retry in the same test gets past it.
  return page.route(/supportGeneral/, (route) => route.fulfill(reply), { times: 1 });
};

/**
 * A signed-out visitor to a support route meets the prompt button first, so it has to be clicked
 * before `signIn` can fill anything in.
 */
async function openSignedIn(route: string): Promise<Page> {
  const page = await openApp({ at: `${support}/${route}` });
  await button(page, prompt).click();
  await signIn(page);
  return page;
}

test('a ticket is opened and answered with a file', async () => {
  const page = await openSignedIn('main');
  await button(page, 'ایجاد تیکت جدید').click();
  await page.getByLabel('اولویت').selectOption('خیلی مهم');
  await subjectField(page).fill('صدا قطع می‌شود');
  await page.getByRole('textbox', { name: 'پیام' }).fill('وسط هر آهنگ');
  await button(page, 'ارسال').click();
  await page.getByText('تیکت شما با موفقیت ثبت شد').waitFor();
  // Closing the dialog with the back button counts like its own button.
  await page.goBack();
  // Matching both the subject and the priority proves that the chosen option was stored with the
  // ticket.
  await button(page, 'صدا قطع می‌شود').filter({ hasText: 'خیلی مهم' }).click();
  await attach(page, Buffer.from('the log'));
  await replyField(page).fill('گزارش را فرستادم');
  await button(page, 'ارسال').click();
  const sent = page.getByRole('listitem').filter({ hasText: 'گزارش را فرستادم' });
  await sent.waitFor();
  expect(await replyField(page).inputValue()).toBe('');
  expect(await button(page, 'حذف ضمیمه').count()).toBe(0);
  // The wait starts before the click, because a popup that opens first would be missed.
  const opened = page.waitForEvent('popup');
  await sent.getByRole('button', { name: 'دانلود ضمیمه' }).click();
  // Playwright pauses a page while its popup opens, and a `popstate` in that time is lost.
  await (await opened).getByText('the log').waitFor();
  await page.goBack();
  await button(page, 'ایجاد تیکت جدید').click();
  expect(await subjectField(page).inputValue()).toBe('');
});

test('the next user sees no ticket, conversation or draft of the first', async () => {
  const page = await openSignedIn('main');
  await button(page, 'پیگیری سفارش').first().click();
  await replyField(page).fill('پیش‌نویس خصوصی');
  // Changing only the hash keeps the document loaded, so state held in memory survives and a leak
  // between users can show up.
  const open = (route: string) => page.evaluate((hash) => location.assign(hash), `#/${route}`);
  await open(`${support}/new_ticket`);
  await subjectField(page).fill('پیش‌نویس خصوصی');
  await open('module/xn_ymcds4a/main');
  await button(page, 'خروج از حساب کاربری').click();
  await open(`${support}/main`);
  await button(page, prompt).click();
  await signIn(page, guestUser);
  await page.getByRole('status').getByText('تیکتی وجود ندارد').waitFor();
  await button(page, 'ایجاد تیکت جدید').click();
  await subjectField(page).waitFor();
  // Covered pages included.
  expect(await page.content()).not.toMatch(/پیش‌نویس خصوصی|پیگیری سفارش|ترنم بادپیما -/);
});

test('signing in returns to the conversation, and a refused answer loses nothing', async () => {
  // Starts at a conversation while signed out. The reply field used after `signIn` is there only
  // if signing in leads back to this route.
  const page = await openApp({ at: `${support}/message_list/${idOf('support', 'ticket', 1)}` });
  const calls: string[] = [];
  page.on('request', (request) => calls.push(request.url()));
  await button(page, prompt).click();
  expect(calls.join()).not.toContain('supportGeneral');
  await signIn(page);
  // 3 * 1,048,576 is 3,145,728 bytes, which is over the size limit the page enforces.
  await attach(page, Buffer.alloc(3 * 1_048_576));
  await page.getByText('حجم فایل بیش از حد مجاز است').waitFor();
  await attach(page, Buffer.from('small'));
  await replyField(page).fill('هنوز درست نشده');
  // The refusal comes with HTTP status 200, so the page has to notice the error in the body.
  await answerOnce(page, { addAnswer: { status: 'error', msg: 'این تیکت بسته شده است' } });
  await button(page, 'ارسال').click();
  await page.getByRole('alert').getByText('این تیکت بسته شده است').waitFor();
  await button(page, 'حذف ضمیمه').waitFor();
  expect(await replyField(page).inputValue()).toBe('هنوز درست نشده');
  // Nothing is typed or attached again: the kept draft goes out as it stands.
  await button(page, 'ارسال').click();
  await page.getByRole('listitem').filter({ hasText: 'هنوز درست نشده' }).waitFor();
});

test('a failed next page keeps the list and can be tried again', async () => {
  const page = await openSignedIn('main');
  // Ticket buttons contain an image, which tells them apart from the other buttons on the page.
  const tickets = page.getByRole('button').filter({ has: page.getByRole('img') });
  await expect.poll(() => tickets.count()).toBe(20);
  // Has to be in place before the scroll, which is what requests the next page.
  await answerOnce(page, {}, 500);
  await tickets.last().scrollIntoViewIfNeeded();
  await button(page, 'تلاش دوباره').waitFor();
  expect(await tickets.count()).toBe(20);
  await button(page, 'تلاش دوباره').click();
  await expect.poll(() => tickets.count()).toBeGreaterThan(20);
  expect(takeErrors().join()).toContain('500');
});
