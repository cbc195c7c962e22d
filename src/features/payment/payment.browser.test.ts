/*
 * Plays payments from the tap to the completed order, with the panel's reply, the bank's page and
 * the module's handler faked but the storage real. `payInBrowser` stores the pending payment,
 * `onIncomingLink` then acts as the bank's return, and the handler's calls show which orders were
 * completed. The handler is found only once `start` has registered it, so that runs before each
 * test, on an emptied `paymentBox`.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { browser } from '@/core/device/browser';
import { pageStack } from '@/core/router/kivRouter';
import { LoginController } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { settings } from '@/settings';
import { payInBrowser } from './pay';
import { paymentBox, readPayments } from './payments';
import { returnLink } from './returnLink';
import { onIncomingLink, watchPayments } from './watchPayments';

/**
 * The JSON holds an "&" and Persian digits, and `sku` is empty, so a missing encoding or a dropped
 * empty field would show in the sent query.
 */
const payment = {
  module: { type: 'Shopping', id: 'shop' } as const,
  query: { user: '{"address":"کوچه ۱ & ۲"}', amount: '5000', sku: '' },
  order: { lines: ['a'] },
  failureText: 'پرداخت نشد',
};
const accepted = { status: true, paymentLink: 'https://bank.example/1' };
const success = 'app://pay?status=success&factorId=7';

const handler = vi.fn<(order: unknown, factorId: string) => Promise<boolean>>();
/**
 * Acts as an app start: besides registering the handler, it offers unfinished orders again if the
 * preference says there are some.
 */
const start = () => watchPayments({ Shopping: async () => ({ default: handler }) });
const openBank = vi.fn();
const logged = vi.fn();

const panelReplies = (body: unknown, status = 200, ready?: Promise<void>) =>
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    await ready;
    // A body can be read only once, so each request gets a response of its own.
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });

beforeAll(async () => {
  pageStack.start('');
  await restoreSession();
});

beforeEach(async () => {
  // Used invoice ids are stored too: a "7" left from an earlier test would count as a repeat, and
  // the handler wouldn't run.
  await paymentBox.clear();
  vi.resetAllMocks();
  handler.mockResolvedValue(true);
  vi.spyOn(browser, 'openPaymentPage').mockImplementation(openBank);
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(logged);
  void pageStack.open('module/shop/address', null, 'replace');
  await start();
});
afterEach(() => vi.restoreAllMocks());

// `isPaying` is set before the first await, so the second call in the same tick already finds it
// true.
test('two taps send one bodiless POST, and the bank opens once the payment is stored', async () => {
  const fetched = panelReplies(accepted);
  // If this expectation throws, `payInBrowser` reports "failed" for the first payment, which the
  // comparison below reveals.
  openBank.mockImplementation(async () => expect((await readPayments()).pending).toBeDefined());
  const results = await Promise.all([payInBrowser(payment), payInBrowser(payment)]);
  expect(results).toEqual([{ status: 'accepted' }, { status: 'busy' }]);
  expect(openBank).toHaveBeenCalledExactlyOnceWith(accepted.paymentLink, expect.anything());
  const sent = new Request(...(fetched.mock.calls[0] as [string, RequestInit]));
  expect([sent.method, sent.body, [...sent.headers]]).toEqual(['POST', null, []]);
  expect([...new URL(sent.url).searchParams]).toEqual(Object.entries(payment.query));
});

const leaveAndComeBack = async () => {
  const closed = pageStack.open('module/shop/cart', null);
  pageStack.pop();
  await closed;
};
const openSheet = () => void pageStack.openView(null, { overlay: true });

// Leaving the page or signing out ends the visit, which frees `isPaying` at once for the second
// payment. A sheet doesn't end it, so the first payment goes on and the second is refused.
test.each([
  ['leaves and comes back', leaveAndComeBack, 'left', 'accepted'],
  ['signs out', LoginController.remove, 'left', 'accepted'],
  ['opens a sheet', openSheet, 'accepted', 'busy'],
])('a user %s before the reply, and pays again', async (_, move, first, second) => {
  await LoginController.add({ userId: '7', sessionKey: 'key' });
  let reply = () => {};
  const replied = new Promise<void>((resolve) => (reply = resolve));
  panelReplies(accepted, 200, replied);
  const results = [payInBrowser({ ...payment, order: first })];
  await move();
  // The payment that was left ends at once, not with its reply.
  if (first === 'left') await results[0];
  results.push(payInBrowser({ ...payment, order: second }));
  reply();
  expect(await Promise.all(results)).toEqual([{ status: first }, { status: second }]);
  // The reply reaches the abandoned payment too, but its aborted visit keeps it from storing
  // anything or opening the bank.
  expect(openBank).toHaveBeenCalledOnce();
  expect((await readPayments()).pending?.order).toBe('accepted');
});

test.each([
  ['a refusal', { status: false, msg: 'موجودی کافی نیست' }, 200, 'موجودی کافی نیست'],
  ['a refusal without a message', { status: false }, 200, payment.failureText],
  ['a status as text', { ...accepted, status: 'true' }, 200, payment.failureText],
  ['an HTTP status other than 200', accepted, 201, payment.failureText],
  ['an error page', '<html>Bad gateway</html>', 502, payment.failureText],
  ['a missing link', { status: true }, 200, payment.failureText],
  ['a script as link', { status: true, paymentLink: 'javascript:1' }, 200, payment.failureText],
])('%s fails the payment and leaves nothing pending', async (_, body, status, message) => {
  panelReplies(body, status);
  expect(await payInBrowser(payment)).toEqual({ status: 'failed', message });
  // Without a pending or an earlier paid payment, even a success link has no order to complete.
  await onIncomingLink(success);
  expect(openBank).not.toHaveBeenCalled();
  expect(handler).not.toHaveBeenCalled();
});

test("an error that quotes the pay address logs neither the token nor the buyer's details", async () => {
  vi.spyOn(globalThis, 'fetch').mockImplementation((url) => Promise.reject(new Error(`at ${url}`)));
  await payInBrowser(payment);
  expect(logged).toHaveBeenCalled();
  expect(String(logged.mock.calls)).not.toMatch(new RegExp(`${settings.appToken}|address`));
});

// The last "=" counts, so "a=77" gives 77. A failure keeps the payment pending for a later
// success. "?status=success" has no "&", and in "?a&status=success" it stands before the first
// "=", so neither yields a status and both are ignored.
test.each([
  [['?status=success&ref=a=77'], ['77']],
  [[success, success], ['7']],
  [['?status=failed&ref=9', success], ['7']],
  [['?status=Success&ref=9'], []],
  [['?status=success'], []],
  [['?a&status=success'], []],
])('the links %j complete the invoices %j', async (links, factorIds) => {
  panelReplies(accepted);
  await payInBrowser(payment);
  await Promise.all(links.map((link) => onIncomingLink(link)));
  expect(handler.mock.calls).toEqual(factorIds.map((id) => [payment.order, id, true]));
});

// An empty status is still a failure. "%D9" is an incomplete UTF-8 sequence that decodes to a
// replacement character, which isn't Arabic script, so the payment's own text is shown.
test.each([
  ['موجودی کافی نیست.', 'موجودی کافی نیست.'],
  [encodeURIComponent('کاربر انصراف داد'), 'کاربر انصراف داد'],
  ['NOK', 'ناموفق بود'],
  ['', 'ناموفق بود'],
  ['با ۰۹۱۲ تماس بگیرید', 'ناموفق بود'],
  ['%D9', 'ناموفق بود'],
])('a failure at the bank with the status "%s" shows "%s"', async (status, text) => {
  panelReplies(accepted);
  await payInBrowser({ ...payment, failureText: 'ناموفق بود' });
  await onIncomingLink(`?status=${status}&ref=9`);
  await expect.element(page.getByRole('alert')).toHaveTextContent(new RegExp(`^${text}$`));
});

test('a paid order is offered at each start until its handler has finished it', async () => {
  panelReplies(accepted);
  await payInBrowser(payment);
  handler.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('offline'));
  await onIncomingLink(success);
  await payInBrowser({ ...payment, order: 'a later one' });
  // The first of these starts meets the rejection, the second gets true and forgets the order, and
  // the last two find nothing to offer.
  for (let launch = 0; launch < 4; launch++) await start();
  expect(handler.mock.calls).toEqual(
    [true, false, false].map((first) => [payment.order, '7', first]),
  );
});

test.each([
  ['?status=success&factorId=7', true],
  ['?utm_source=x&utm_medium=y', false],
  ['', false],
])('the query "%s" is a return from the bank: %s', (query, isReturn) => {
  const address = location.href;
  history.replaceState(history.state, '', location.pathname + query);
  expect(returnLink()).toBe(isReturn ? query : undefined);
  history.replaceState(history.state, '', address);
});

test("an invoice id completes one order only, and the latest payment's", async () => {
  panelReplies(accepted);
  await payInBrowser(payment);
  await onIncomingLink(success);
  await payInBrowser({ ...payment, order: 'an unpaid one' });
  // Id 7 is already among the invoices, so the new payment stays pending.
  await onIncomingLink(success);
  expect(handler.mock.calls).toEqual([[payment.order, '7', true]]);
  // A second bank page was open as well, and the user has paid on both.
  for (const id of ['8', '9']) {
    // Id 8 completes the pending payment and makes it `latestPaid`, from which 9 then takes the
    // same order.
    await onIncomingLink(`app://pay?status=success&factorId=${id}`);
    expect(handler).toHaveBeenLastCalledWith('an unpaid one', id, true);
  }
  expect((await readPayments()).pending).toBeUndefined();
});

test('a paid order is completed even if its outcome cannot be stored, and its link is kept', async () => {
  panelReplies(accepted);
  await payInBrowser(payment);
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  const onStored = vi.fn();
  await onIncomingLink(success, onStored);
  expect(handler).toHaveBeenCalledExactlyOnceWith(payment.order, '7', true);
  // A return at start-up removes the link in this callback, so a call here would lose it before
  // the outcome is stored.
  expect(onStored).not.toHaveBeenCalled();
});
