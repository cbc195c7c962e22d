import * as v from 'valibot';
import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '@/settings';
import { pagedBy } from './paging';
import { ApiBlocStateController } from './stateController';

const apiSetuper = {
  url: 'http://panel/list',
  schema: v.object({ items: v.optional(v.array(v.number()), []) }),
};

/** Stubs `fetch` with the given replies, in order. */
function answer(...replies: (unknown | Error)[]) {
  const fetch = vi.fn(async () => {
    const reply = await replies.shift();
    if (reply instanceof Error) throw reply;
    return reply instanceof Response ? reply : Response.json(reply);
  });
  vi.stubGlobal('fetch', fetch);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  return fetch;
}

const list = (refetchOnVisit = false) =>
  new ApiBlocStateController({
    apiSetuper,
    refetchOnVisit,
    request: (page) => ({ page }),
    paging: {
      size: 2,
      count: ({ items }) => items.length,
      join: (loaded, next) => ({ items: [...loaded.items, ...next.items] }),
    },
  });

const pages = (fetch: ReturnType<typeof answer>) =>
  fetch.mock.calls.map(
    (call) => JSON.parse((call as unknown as [string, RequestInit])[1].body as string).page,
  );

afterEach(() => vi.unstubAllGlobals());

test('a list loads page by page until a page is not full', async () => {
  const fetch = answer({ items: [1, 2] }, { items: [3, 4] }, { items: [5] });
  const controller = list();
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  for (let end = 0; end < 4; end++) await controller.getNextPage();
  expect(controller.subject.value).toEqual({
    status: 'ready',
    resData: { items: [1, 2, 3, 4, 5] },
    paging: 'complete',
  });
  expect(pages(fetch)).toEqual([1, 2, 3]);
});

test('a next page waits for a running refresh, and follows the refreshed list', async () => {
  const fetch = answer({ items: [1, 2] }, { items: [7, 8] }, { items: [9] });
  const controller = list();
  await controller.getFirstWithLoading();
  await Promise.all([controller.getWithCurrentState(), controller.getNextPage()]);
  expect(controller.resData).toEqual({ items: [7, 8, 9] });
  expect(pages(fetch)).toEqual([1, 1, 2]);
});

test('a complete list that has grown refetches its last page', async () => {
  const fetch = answer({ items: [1, 2] }, { items: [3] }, new Error('offline'), { items: [4] });
  const controller = list();
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  await controller.getNewEnd();
  await controller.getNextPage();
  expect(controller.subject.value).toMatchObject({
    resData: { items: [1, 2, 3, 4] },
    paging: 'complete',
  });
  expect(pages(fetch)).toEqual([1, 2, 2, 2]);
});

test('an empty list is refetched when its page reopens, a filled one is not', async () => {
  const fetch = answer({ items: [] }, new Error('offline'), { items: [1] });
  const controller = list();
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  expect(controller.subject.value).toMatchObject({ status: 'error', resData: undefined });
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  expect(controller.resData?.items).toEqual([1]);
  expect(pages(fetch)).toEqual([1, 1, 1]);
});

test('a list to refetch on visit is kept if that fails', async () => {
  const fetch = answer({ items: [1] }, new Error('offline'), { items: [2] });
  const controller = list(true);
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  expect(controller.resData?.items).toEqual([1]);
  await controller.getFirstWithLoading();
  expect(controller.resData?.items).toEqual([2]);
  expect(pages(fetch)).toEqual([1, 1, 1]);
});

test.each([
  [{}, 'ready'],
  [{ status: 'success' }, 'ready'],
  [{ status: null, error: null }, 'ready'],
  [{ status: 'error', items: [] }, 'ready'],
  [{ status: 'error', items: null }, 'error'],
  [{ error: 'busy' }, 'error'],
])('the first reply %j reads as "%s"', async (reply, status) => {
  answer(reply);
  const controller = list();
  await controller.getFirstWithLoading();
  expect(controller.subject.value.status).toBe(status);
});

test('a page that fails keeps the list and can be retried', async () => {
  const fetch = answer({ items: [1, 2] }, new Error('offline'), { items: [3] });
  const controller = list();
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  expect(controller.subject.value).toMatchObject({ resData: { items: [1, 2] }, paging: 'failed' });
  await controller.getNextPage();
  expect(controller.resData?.items).toEqual([1, 2, 3]);
  expect(pages(fetch)).toEqual([1, 2, 2]);
});

test('a refresh restarts the list and discards a pending page', async () => {
  let arrive = (_: unknown) => {};
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const fetch = answer({ items: [1, 2] }, late, { items: [8, 9] }, { items: [10] });
  const controller = list();
  await controller.getFirstWithLoading();
  const next = controller.getNextPage();
  await controller.getWithCurrentState();
  arrive({ items: [3, 4] });
  await next;
  await controller.getNextPage();
  expect(controller.resData?.items).toEqual([8, 9, 10]);
  expect(pages(fetch)).toEqual([1, 2, 1, 2]);
});

test('a full page that brings nothing new ends the list', async () => {
  const page = { items: [{ id: 'a' }, { id: 'b' }] };
  const fetch = answer(page, page, page);
  const schema = v.object({ items: v.array(v.object({ id: v.string() })) });
  const controller = new ApiBlocStateController({
    apiSetuper: { url: apiSetuper.url, schema },
    request: (page) => ({ page }),
    paging: pagedBy('items', 2),
  });
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  await controller.getNextPage();
  expect(controller.subject.value).toMatchObject({ resData: page, paging: 'complete' });
  expect(pages(fetch)).toEqual([1, 2]);
});

test.each([
  ['no connection', new Error('offline')],
  ['an error status', Response.json({ items: [7] }, { status: 500 })],
  ['a page in place of JSON', new Response('<html>')],
  ['a reply of another shape', { items: 'none' }],
])('%s is an error, and a refresh keeps what was loaded', async (_, failure) => {
  answer({ items: [1] }, failure);
  const controller = list();
  await controller.getFirstWithLoading();
  expect(await controller.getWithCurrentState()).toBe(false);
  expect(controller.subject.value).toMatchObject({ status: 'error', resData: { items: [1] } });
});

test('a failure that quotes the address is logged without the token', async () => {
  answer(new Error(`Not found: http://panel/list/${settings.appToken}`));
  await list().getFirstWithLoading();
  expect(console.error).toHaveBeenLastCalledWith(
    'HTTP ERROR: ',
    'Not found: http://panel/list/TOKEN',
  );
});

test.each([
  ['a value of the wrong type', '{"items":["secret"]}', 'items.0: expected number'],
  ['broken JSON', '{"key":secret}', 'the reply is not JSON'],
])('%s is logged without quoting the reply', async (_, body, line) => {
  answer(new Response(body));
  await list().getFirstWithLoading();
  expect(console.error).toHaveBeenLastCalledWith('HTTP ERROR: ', line);
});
