/*
 * Runs the start-up session check in a browser against a stubbed panel, and follows what each
 * reply does to the signed-in user in memory and to the stored record, which can differ. Every
 * test starts with one stored user. Most then set the panel's reply with `answer` and call
 * `launch`, which restores that user through a new copy of the check. The check goes on after
 * `launch` has resolved, so its effects are polled.
 */
import * as v from 'valibot';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Box } from '../storage/box';
import { boxes } from '../storage/records';
import { LoginController, LoginRegisterModule } from './loginRegister';
import { checkUserAccessDate } from './sessionCheck';

const user = LoginRegisterModule.currentAppUser;

const stored = {
  status: 'success',
  userId: '7',
  sessionKey: 'old',
  dateAccess: '1402',
  username: 'a',
};

const storedUser = async () => [...(await boxes.loginRegister.read()).values()][0];

let launches = 0;

/** Simulates a fresh launch, with nobody signed in yet. */
async function launch(): Promise<void> {
  LoginController.signOutForNow();
  // The counter gives each import a new URL, so the module runs again with an unused
  // `restoreSession`, which otherwise works only once. Its own imports keep their usual URLs, so
  // it signs in the same `user` that the tests read.
  const fresh = `./sessionCheck.ts?launch=${++launches}`;
  await (await import(/* @vite-ignore */ fresh)).restoreSession();
}

function answer(reply: unknown, init?: ResponseInit) {
  const fetch = vi.fn(async (_url: string, _request: RequestInit) => {
    if (reply instanceof Error) throw reply;
    // Built anew for each call: a body can be read only once, and a test may run the check twice.
    return Response.json(reply, init);
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await LoginController.add(stored);
});
afterEach(() => vi.unstubAllGlobals());

test('the session check sends the stored user and the device id', async () => {
  const fetch = answer({ status: 'done', login_info: {} });
  await launch();
  // Restoring doesn't wait for the reply, so the user is signed in with the stored key as soon as
  // `launch` resolves.
  expect(user.value).toMatchObject({ isLogin: true, token: 'old' });
  await expect.poll(() => fetch).toHaveBeenCalledOnce();
  const [url, request] = fetch.mock.calls[0] ?? [];
  expect(url).toContain('/LoginRegister/checkUserAccessDate/');
  expect(JSON.parse(String(request?.body))).toEqual({
    user_id: '7',
    session_key: 'old',
    date_access: '1402',
    active_type_account: 'withoutActive',
    uuid: expect.stringMatching(/^[0-9a-f-]{36}$/),
    shouldAppend: 'false',
  });
});

const fresh = { user_id: '7', session_key: 'new', profile_image: null };

// The last two columns are the token in memory and the key in storage. They differ only for
// 'failed' with a `login_info`: the user is signed out for this run, but the record keeps 'old'.
// With status 500, the body that would otherwise bring 'new' is ignored.
test.each([
  ['refreshed', { status: 'success', login_info: fresh }, 200, 'new', 'new'],
  ['not replaced by a server error', { status: 'success', login_info: fresh }, 500, 'old', 'old'],
  ['not ended by a server error', { status: 'error', login_info: {} }, 503, 'old', 'old'],
  ['not replaced by an empty success', { status: 'success', login_info: {} }, 200, 'old', 'old'],
  ['left as it is', { status: 'done', login_info: fresh }, 200, 'old', 'old'],
  ['dropped for this run', { status: 'failed', login_info: {} }, 200, undefined, 'old'],
  ['kept after a reply without a user', { status: 'failed' }, 200, 'old', 'old'],
  ['kept without a connection', new Error('offline'), 200, 'old', 'old'],
])('the stored session is %s', async (_, reply, status, token, kept) => {
  const fetch = answer(reply, { status });
  await launch();
  await expect.poll(() => fetch).toHaveBeenCalledOnce();
  // The start-up check can't be awaited, and an unchanged session looks like a pending reply.
  await checkUserAccessDate();
  await expect.poll(() => user.value.token).toBe(token);
  await expect.poll(async () => (await storedUser())?.sessionKey).toBe(kept);
});

test("a guest's address is kept when a stored session is refused, and goes when somebody signs in", async () => {
  const { addressDrafts } = boxes;
  await addressDrafts.put('', { address: 'تهران' });
  const fetch = answer({ status: 'failed', login_info: {} });
  await launch();
  await expect.poll(() => fetch).toHaveBeenCalledOnce();
  await expect.poll(() => user.value.isLogin).toBe(false);
  // Unlike a read, this waits for a deletion that has begun.
  const kept = await addressDrafts.change('', (draft) => draft);
  expect(kept).toEqual({ address: 'تهران' });
  await LoginController.add(stored);
  await expect.poll(() => addressDrafts.get('')).toBeUndefined();
});

test('a user who signs out during the session check stays signed out', async () => {
  let reply = (_: Response) => {};
  vi.stubGlobal(
    'fetch',
    () =>
      new Promise<Response>((resolve) => {
        reply = resolve;
      }),
  );
  await launch();
  await LoginController.remove();
  reply(Response.json({ status: 'success', login_info: fresh }));
  // An ignored reply leaves nothing to poll for, so this gives a wrong update time to show. After
  // the sign-out the token is no longer 'old', and the check returns before it updates anything.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(user.value).toEqual({ isLogin: false });
  expect(await storedUser()).toBeUndefined();
});

test('signing out takes effect when storage fails, and reports the record that is left', async () => {
  const denied = vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(() => {
    throw new DOMException('denied', 'SecurityError');
  });
  // Runs even if an expectation fails. With the mock left in place, the next `beforeEach` couldn't
  // store its user.
  onTestFinished(() => denied.mockRestore());
  expect(await LoginController.remove()).toBe(false);
  expect(user.value).toEqual({ isLogin: false });
});

test("a login takes effect after a start at which the store couldn't be opened", async () => {
  vi.spyOn(boxes.loginRegister, 'open').mockRejectedValueOnce(new Error('denied'));
  const fresh = './loginRegister.ts?fresh';
  // This copy has its own `currentAppUser`, so the result is read from `session` and not from
  // `user`. It shares `boxes`, and so meets the mocked failure.
  const session: typeof import('./loginRegister') = await import(/* @vite-ignore */ fresh);
  await expect(session.LoginController.restore()).rejects.toThrow('denied');
  await session.LoginController.add(stored);
  expect(session.LoginRegisterModule.currentAppUser.value.isLogin).toBe(true);
});

test('a user who signs out in another tab is signed out here, and no later reply changes that', async () => {
  answer({ status: 'done', login_info: {} });
  await launch();
  // A separate box plays the other tab, so the clearing doesn't pass through `LoginController`.
  const elsewhere = new Box('login_register', v.any(), true);
  await elsewhere.clear();
  // Plays a late reply for user 7, which must not write the cleared record back.
  await LoginController.update('7', { fullname: 'آوا' });
  expect(await storedUser()).toBeUndefined();
  await expect.poll(() => user.value).toEqual({ isLogin: false });
});
