/*
 * Tests that neither the data nor the DOM of one user reaches the next. The first test holds back
 * the replies to the orders request until `answer` releases them, so a reply for one user can
 * arrive when another is signed in. The second fills an uncontrolled input, whose text lives only
 * in the DOM: it survives as long as `UserScope` keeps its children mounted. Both use the same
 * global session, which is therefore removed after each test.
 */
import { Activity } from 'react';
import * as v from 'valibot';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { useController } from '@/core/page/useController';
import { OnlineRoutes } from '@/core/router/onlineRoutes';
import { LoginController } from '@/core/session/loginRegister';
import { UserScope } from '@/core/session/UserScope';
import { withUser } from '@/core/session/user';
import { perUser } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';

/**
 * The request consists of the user's id alone, so the stubbed `fetch` can read from the body who
 * asks.
 */
const orders = perUser(() => {
  const apiSetuper = { url: '/orders', schema: v.string() };
  const request = () => withUser(({ userId }) => userId);
  return new ApiBlocStateController({ apiSetuper, request });
});

const Orders = () => <p>{useController(orders()).resData ?? 'loading'}</p>;

const ordersPage = new OnlineRoutes([
  {
    directories: ['shop'],
    instance: async (directory) => ({ directory, id: '' }),
    pages: { orders: { args: 0, view: async () => ({ default: Orders }) } },
  },
]).page('module/shop/orders');

const showPage = (mode: 'visible' | 'hidden') =>
  show(
    <UserScope>
      <Activity mode={mode}>{ordersPage}</Activity>
    </UserScope>,
  );

afterEach(async () => {
  vi.unstubAllGlobals();
  await LoginController.remove();
});

test('a page asks once for the stored user, and shows nothing of theirs to the next one', async () => {
  const asked: { user: string; answer: () => void }[] = [];
  vi.stubGlobal('fetch', async (url: string, { body }: { body: string }) => {
    // Calls to other addresses are answered at once and stay out of `asked`, whose indexes thus
    // count the requests for orders only.
    if (url !== '/orders') return Response.json({ status: 'done', login_info: {} });
    const user = JSON.parse(body);
    await new Promise<void>((answer) => asked.push({ user, answer }));
    return Response.json(`orders of ${user}`);
  });
  // Waits for the request to arrive, since it may not have been sent yet when the test gets here.
  const answer = async (index: number) => (await vi.waitUntil(() => asked[index])).answer();
  // Stored, but not yet restored, as at a launch.
  await LoginController.add({ userId: 'first' });
  LoginController.signOutForNow();

  showPage('visible');
  await answer(0);
  await expect.element(page.getByText('orders of first')).toBeVisible();

  const refresh = orders().getWithCurrentState();
  await vi.waitUntil(() => asked[1]);
  showPage('hidden');
  await expect.element(page.getByText('orders of first')).not.toBeVisible();
  await LoginController.add({ userId: 'second' });
  // The refresh began for `first` and ends only now, with `second` signed in, so its orders must
  // not appear.
  await answer(1);
  await refresh;
  await expect.element(page.getByText('orders of first')).not.toBeInTheDocument();

  showPage('visible');
  await answer(2);
  await expect.element(page.getByText('orders of second')).toBeVisible();
  // One load and one refresh for `first`, then one load for `second`. A repeated request at the
  // launch would add an entry and fail the test.
  expect(asked.map(({ user }) => user)).toEqual(['first', 'first', 'second']);
});

test('a visitor who signs in keeps what they have typed, and the next user finds nothing of it', async () => {
  show(
    <UserScope>
      <input aria-label="draft" />
    </UserScope>,
  );
  const draft = page.getByLabelText('draft');
  await draft.fill('a secret');
  await LoginController.add({ userId: 'first' });
  await expect.element(draft).toHaveValue('a secret');
  await LoginController.remove();
  await expect.element(draft).toHaveValue('');
});
