/*
 * Runs the status components in a real browser: lists load through a real controller over a
 * stubbed `fetch`, and snack bars react to real touches and to the page stack. `list` ties a
 * controller, its view and the mock together, and a test then shows the view and acts on it. The
 * order of the answers is the script of each list test, since every request, retries included,
 * takes the next one.
 */
import type { CSSProperties } from 'react';
import * as v from 'valibot';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { pageStack } from '@/core/router/kivRouter';
import { pagedBy } from '@/core/state/paging';
import { ApiBlocStateController } from '@/core/state/stateController';
import { swipe } from '../testing/finger';
import { show } from '../testing/stage';
import { ReachEnd } from './ReachEnd';
import { StateStatusBuilder } from './StateStatusBuilder';
import { showSnackBar } from './showSnackBar';

/** Delayed, so that the loading state renders first, as with a real panel. */
const reply =
  (...ids: string[]) =>
  async () => {
    await new Promise((resolve) => setTimeout(resolve, 50));
    return Response.json({ items: ids.map((id) => ({ id })) });
  };
const fails = async () => Promise.reject(new Error('offline'));

const Item = v.object({ id: v.string() });

/**
 * Builds a list of tall items, two per page, in a panel that ends below the window's edge. Requests get
 * the `answers` in order.
 */
function list(...answers: (() => Promise<Response>)[]) {
  // Once the answers run out, further requests are rejected, so a surplus load appears as an error
  // instead of hanging.
  const fetch = vi.fn(() => (answers.shift() ?? fails)());
  vi.stubGlobal('fetch', fetch);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const controller = new ApiBlocStateController({
    apiSetuper: { url: 'http://panel/list', schema: v.object({ items: v.array(Item) }) },
    request: (page) => ({ page }),
    paging: pagedBy('items', 2),
  });
  // Two items of 300 px overflow the 400 px panel, so the end of the list starts out of view. A
  // test can shrink them through `--item`, which is inherited from any wrapper.
  const view = (
    <div data-testid="scroller" style={{ height: 400, marginTop: 600, overflow: 'auto' }}>
      <StateStatusBuilder controller={controller}>
        {({ items }) =>
          items.map(({ id }) => (
            <p key={id} style={{ height: 'var(--item, 300px)' }}>
              {id}
            </p>
          ))
        }
      </StateStatusBuilder>
      <ReachEnd controller={controller} />
    </div>
  );
  return { controller, view, fetch };
}

/**
 * Further than any list here is tall; the browser stops at the end.
 */
const scrollToEnd = () => page.getByTestId('scroller').element().scrollBy(0, 5000);

test('a failed load can be retried, and a failed refresh keeps the loaded items', async () => {
  const { controller, view } = list(fails, reply('یک'), fails);
  show(view);
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect.element(page.getByText('یک')).toBeVisible();
  // `resData` survives the failed refresh, so `StateStatusBuilder` goes on rendering the items
  // rather than `LoadStatus`.
  expect(await controller.getWithCurrentState()).toBe(false);
  await expect.element(page.getByText('یک')).toBeVisible();
});

test('scrolling to the end loads the next page; a failed page is retried on request', async () => {
  const { view, fetch } = list(reply('یک', 'دو'), fails, reply('سه', 'چهار'), reply('پنج'));
  show(view);
  await expect.element(page.getByText('یک')).toBeVisible();
  // A single request shows that the end, still below the panel's visible part, has not triggered
  // the next page.
  expect(fetch).toHaveBeenCalledTimes(1);
  scrollToEnd();
  // The button is the whole `RetryLine`; its name also contains the failure text, and a string
  // name matches on a part.
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect.element(page.getByText('چهار')).toBeInTheDocument();
  // The first page, the failed second one and its retry. The new items push the end out of view
  // again, so the next page waits for another scroll.
  expect(fetch).toHaveBeenCalledTimes(3);
  scrollToEnd();
  await expect.element(page.getByText('پنج')).toBeInTheDocument();
});

test('a page too short to fill the screen loads the next one automatically', async () => {
  const { view } = list(reply('یک', 'دو'), reply('سه'));
  // Two items of 50 px leave the end visible in the 400 px panel, so its observer fires without
  // any scrolling.
  show(<div style={{ '--item': '50px' } as CSSProperties}>{view}</div>);
  await expect.element(page.getByText('سه')).toBeInTheDocument();
});

test('a snack bar can be swiped away', async () => {
  // A minute, so that the bar's own timer can't be what removes it.
  showSnackBar('پیام', { duration: 60_000 });
  const message = page.getByText('پیام');
  await expect.element(message).toBeVisible();
  // The 20 px downwards exceed the 16 px at which the bar hides.
  await swipe({ x: 200, y: 820 }, { x: 200, y: 840 });
  await expect.element(message).not.toBeInTheDocument();
});

test('a message goes when its page is left, not when a sheet opens; a lasting one stays', async () => {
  pageStack.start('');
  const message = page.getByText('پیام');
  const isShown = () => message.query() !== null;
  showSnackBar('پیام');
  await expect.element(message).toBeVisible();
  void pageStack.openView('sheet', { overlay: true });
  // Gives a wrongly triggered dismissal a frame to render; checked at once, the message would be
  // there either way.
  await new Promise(requestAnimationFrame);
  expect(isShown()).toBe(true);
  void pageStack.open('next', 'page');
  await expect.poll(isShown).toBe(false);
  showSnackBar('پیام', { lasting: true });
  await expect.element(message).toBeVisible();
  void pageStack.open('last', 'page');
  await new Promise(requestAnimationFrame);
  expect(isShown()).toBe(true);
});
