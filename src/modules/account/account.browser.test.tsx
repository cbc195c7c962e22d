/*
 * Runs the account module's forms, pages and requests in a real browser against a stubbed `fetch`.
 * Before each test user 7 is signed in and `calls` is emptied. A test then sets `replies` by
 * endpoint or stubs `fetch` itself, submits or renders something, and checks the outcome. The
 * session lives in two places, `currentAppUser` in memory and the `loginRegister` box in storage,
 * and the login tests compare both, because they must not drift apart.
 */
import type { ReactNode } from 'react';
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';
import { restoreSession } from '@/core/session/sessionCheck';
import { boxes } from '@/core/storage/records';
import { settings } from '@/settings';
import { login } from './forms/actions';
import EditProfilePage from './profile/EditProfilePage';
import { editProfileState } from './profile/editProfileState';
import { failureText, resend } from './requests';
import confirmUpgrade from './upgrade/confirmUpgrade';
import UpgradeAccountPage from './upgrade/UpgradeAccountPage';

const { currentAppUser } = LoginRegisterModule;
const user = { userId: '7', sessionKey: 'key', roleId: 'plain', role: 'کاربر', dateAccess: '1405' };
const profile = { status: 'success', user: { fullname: 'آوا', profile_image: 'uploads/old.png' } };

/**
 * Gives the first stored record, or undefined if the box is empty, which is how the tests
 * recognise a stored sign-out.
 */
const storedUser = async () => [...(await boxes.loginRegister.read()).values()][0];

type Reply = [body: unknown, status?: number] | Error;

/** The replies of each endpoint in turn; the last one repeats. */
let replies: Record<string, Reply[]>;
/**
 * Requests in the order they were sent, including those that the stub then lets fail.
 */
let calls: { endpoint: string; body: Record<string, string> }[];

// Signs out before restoring, so that a user left in the browser's storage doesn't take part in
// the tests.
beforeAll(async () => {
  await LoginController.remove();
  await restoreSession();
});

beforeEach(async () => {
  calls = [];
  // One login case expects an error to be logged, for a success without a session key.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('fetch', async (url: string, request: { body: string }) => {
    // The endpoint is the third segment from the end: 'p/login/q/r' gives 'login'. A URL with
    // fewer segments gives ''.
    const endpoint = url.split('/').at(-3) ?? '';
    calls.push({ endpoint, body: JSON.parse(request.body) });
    const queue = replies[endpoint] ?? [];
    // `shift` shortens the queue only while it holds two or more replies. With [A, B] the first
    // request gets A and each later one gets B.
    const reply = queue.length > 1 ? queue.shift() : queue[0];
    // Throwing stands for a lost connection. An endpoint without replies ends here too, with
    // undefined thrown, so an unplanned request fails instead of succeeding by accident.
    if (!Array.isArray(reply)) throw reply;
    const [body, status] = reply;
    // A string is sent as it is, so '<html>' reaches the client as a body that isn't JSON. Without
    // a status the response has 200.
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
  await LoginController.add(user);
});

afterEach(async () => {
  await LoginController.remove();
  vi.unstubAllGlobals();
});

/**
 * The assertion retries until the text is visible, so it has to be awaited.
 */
const shown = (text: string) => expect.element(page.getByText(text)).toBeVisible();
const other = { user_id: '8', session_key: 'new' };

// The last two columns are the user who is signed in afterwards and the message. Only the exact
// status 'success' together with a user id and a session key replaces user 7 by user 8; HTTP 500
// doesn't matter, while 'Success' with a capital is a failure.
test.each<[string, Reply, string, string]>([
  ['a null message', [{ status: 'success', msg: null, login_info: other }], '8', ''],
  ['an HTTP error', [{ status: 'success', msg: 'سلام', login_info: other }, 500], '8', 'سلام'],
  ['a capital letter', [{ status: 'Success', login_info: other }], '7', failureText],
  ['a refusal without a user', [{ status: 'failed', msg: 'نادرست' }], '7', 'نادرست'],
  ['no session key', [{ status: 'success', login_info: { user_id: '8' } }], '7', failureText],
  ['no user', [{ status: 'success', msg: 'سلام' }], '7', failureText],
])('a login reply with %s', async (_, reply, userId, message) => {
  replies = { login: [reply] };
  const outcome = await login({ username: 'sara', password: 'secret' });
  expect(outcome).toMatchObject({ succeeded: userId === '8', message });
  expect([currentAppUser.value.userId, (await storedUser())?.userId]).toEqual([userId, userId]);
});

test('a new code that a slow panel has sent is not reported as failed', async () => {
  vi.useFakeTimers();
  // Restores the real timers even if the test fails; the retrying assertions of later tests need
  // them.
  onTestFinished(() => void vi.useRealTimers());
  vi.stubGlobal('fetch', async () => {
    // The reply takes 100 seconds of fake time. A shorter time limit on this request would report
    // a failure although the panel had done its work.
    await new Promise((resolve) => setTimeout(resolve, 100_000));
    return Response.json({ status: 'success' });
  });
  const outcome = resend('sara');
  await vi.advanceTimersByTimeAsync(100_000);
  expect(await outcome).toMatchObject({ succeeded: true });
});

test.each<[string, () => Promise<void>, string | undefined]>([
  ['has signed in', () => LoginController.add({ userId: '9', sessionKey: 'their own' }), '9'],
  ['has signed out', async () => void (await LoginController.remove()), undefined],
])('a slow login reply is dropped if somebody %s meanwhile', async (_, change, userId) => {
  vi.stubGlobal('fetch', async () => {
    // The session changes after the request has left and before its reply is read. `login`
    // compares the session before and after, and gives undefined instead of signing in user 8.
    await change();
    return Response.json({ status: 'success', login_info: other });
  });
  expect(await login({ username: 'sara', password: 'secret' })).toBeUndefined();
  expect([currentAppUser.value.userId, (await storedUser())?.userId]).toEqual([userId, userId]);
});

test.each<[string, ReactNode]>([
  ['editing', <EditProfilePage key="edit" />],
  ['the upgrade', <UpgradeAccountPage key="upgrade" />],
])('signed out, %s shows the login and sends nothing', async (_, view) => {
  await LoginController.remove();
  show(view);
  await shown('ورود به حساب کاربری');
  // The stub records a request before it looks for a reply, so an empty list proves that none was
  // sent, not merely that none was answered.
  expect(calls).toEqual([]);
});

// Only a refusal ends the session: HTTP 401 or 403 even with an unreadable body, or a readable
// reply that has neither success nor a user. The same 'failed' status under HTTP 500 counts as a
// server error and keeps the user.
test.each<[string, boolean, Reply]>([
  ['no connection', true, new Error('offline')],
  ['a server error', true, [{ status: 'failed' }, 500]],
  ['a page in place of JSON', true, ['<html>']],
  ['a success without a user', true, [{ status: 'success' }]],
  ['a refusal', false, [{ status: 'failed', msg: null }]],
  ['HTTP 401', false, ['<html>', 401]],
  ['HTTP 403', false, [{}, 403]],
])('after a profile request that ends in %s, signed in is %s', async (_, staysSignedIn, reply) => {
  // The second reply is for the retry button, which must then show the form with the name filled
  // in.
  replies = { getUserProfile: [reply, [profile]] };
  show(<EditProfilePage />);
  if (staysSignedIn) {
    await page.getByRole('button', { name: 'تلاش دوباره' }).click();
    await expect.element(page.getByLabelText('نام')).toHaveValue('آوا');
  } else await shown('ورود به حساب کاربری');
  // Polls because the sign-out isn't awaited by the code that starts it, so storage may still hold
  // the user when the login appears.
  await expect.poll(async () => Boolean(await storedUser())).toBe(staysSignedIn);
});

test('the profile form keeps its draft for the next visit', async () => {
  replies = { getUserProfile: [[profile]] };
  show(<EditProfilePage />);
  await page.getByLabelText('نام').fill('آوا راد');
  show('elsewhere');
  // Waiting for the other content makes sure that the form is gone, so the draft can't simply have
  // stayed in a mounted input.
  await shown('elsewhere');
  show(<EditProfilePage />);
  await expect.element(page.getByLabelText('نام')).toHaveValue('آوا راد');
});

test('a picture is uploaded once, survives a failed save and stays the current one', async () => {
  // The profile loads once and later reloads fail, so the new picture can only be remembered by
  // the save itself. The first save fails, the following ones succeed.
  replies = {
    getUserProfile: [[profile], new Error('offline')],
    editUserProfile: [new Error('offline'), [{ status: 'success' }]],
  };
  const state = editProfileState();
  await state.getFirstWithLoading();
  const picture = new File([], 'me.png');
  const upload = vi.fn(async () => 'uploads/new.png');
  // The first save uploads and fails, the second finds the link by the same `File` object, and the
  // third has no picture and sends the one kept after the second.
  await state.save({ fullname: 'آوا' }, picture, upload);
  await state.save({ fullname: 'آوا' }, picture, upload);
  await state.save({ fullname: 'آوا راد' }, undefined, upload);

  expect(upload).toHaveBeenCalledOnce();
  // Only the saves have `inputs`, a JSON text inside the JSON body, hence the second parse.
  const saves = calls.flatMap(({ body }) => (body.inputs ? [JSON.parse(body.inputs)] : []));
  expect(saves.map((form) => form.profileImage)).toEqual(Array(3).fill('uploads/new.png'));
  const profileImage = `${settings.panelUrl}/uploads/new.png`;
  expect(await storedUser()).toMatchObject({ ...user, fullname: 'آوا راد', profileImage });
});

const vip = { status: 'success', newRoleId: 'vip' };

// The payer is compared with the signed-in user: a payment of user 8 gives false and leaves the
// role of user 7 alone, even though the panel confirms it. A confirmation without a role finishes
// but keeps 'plain'.
test.each<[string, string, Reply, boolean, string]>([
  ['a confirmation', '7', [vip], true, 'vip'],
  ['a confirmation without a role', '7', [{ status: 'success' }], true, 'plain'],
  ['a refusal', '7', [{ ...vip, status: 'failed' }], false, 'plain'],
  ["another user's payment", '8', [vip], false, 'plain'],
])('a paid upgrade after %s', async (_, payer, reply, isFinished, roleId) => {
  replies = { checkUserPayment: [reply] };
  expect(await confirmUpgrade(payer, 'f1', false)).toBe(isFinished);
  expect(await storedUser()).toMatchObject({ ...user, roleId });
});

// An empty reply means that there are no paid invoices, whereas a refusal and a lost connection
// must show a failure, not an empty list.
test.each<[Reply, string]>([
  [[{}], 'هیچ فاکتور پرداخت شده ای یافت نشد'],
  [[{ status: 'failed' }], `${failureText}.`],
  [new Error('offline'), `${failureText}.`],
])('the invoices reply %j shows "%s"', async (reply, text) => {
  replies = { accountsForSale: [[{}]], getUserFactors: [reply] };
  show(<UpgradeAccountPage />);
  await page.getByRole('tab', { name: 'خریدها' }).click();
  await shown(text);
});
