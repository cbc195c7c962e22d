/*
 * Drives a paged list controller against a stubbed `fetch` and checks its state, its items and the
 * page numbers it asked for. Each test queues the panel's replies in the order of the requests,
 * then calls the controller as a page would when it opens, scrolls or refreshes. The page numbers
 * are read back from the request bodies, so a superfluous, missing or repeated request shows even
 * if the list looks right. Pages hold two items, so a reply with fewer ends the list.
 */
import * as v from 'valibot';
import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '@/settings';
import { list } from '../api/fields';
import { pagedBy } from './paging';
import { ApiBlocStateController } from './stateController';

/** The stubbed panel sends an item as its number. */
const Item = v.pipe(
  v.number(),
  v.transform((number) => ({ id: String(number), votes: 0 })),
);
const Reply = v.object({ items: list(Item) });

/** Stubs `fetch` with the given replies, in order. */
function answer(...replies: (unknown | Error)[]) {
  const fetch = vi.fn(async () => {
    // Awaited, so that a test can queue a promise and decide when that reply arrives. An `Error`
    // rejects the request, as a lost connection does, and a ready-made `Response` sets its own
    // status or body.
    const reply = await replies.shift();
    if (reply instanceof Error) throw reply;
    return reply instanceof Response ? reply : Response.json(reply);
  });
  vi.stubGlobal('fetch', fetch);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  return fetch;
}

const twoPerPage = (refetchOnVisit = false) =>
  new ApiBlocStateController<v.InferOutput<typeof Reply>>({
    apiSetuper: { url: 'http://panel/list', schema: Reply },
    refetchOnVisit,
    request: (page) => ({ page }),
    paging: pagedBy('items', 2),
  });

const itemsOf = ({ resData }: ReturnType<typeof twoPerPage>) =>
  resData?.items.map(({ id }) => Number(id));

/**
 * The stub declares no parameters, so its calls are typed as empty and need the cast to reach the
 * request body.
 */
const pages = (fetch: ReturnType<typeof answer>) =>
  fetch.mock.calls.map(
    (call) => JSON.parse((call as unknown as [string, RequestInit])[1].body as string).page,
  );

afterEach(() => vi.unstubAllGlobals());

test('a list loads page by page until a page is not full', async () => {
  const fetch = answer({ items: [1, 2] }, { items: [3, 4] }, { items: [5] });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  // The first call gets page 2, which is full, and the second gets page 3, whose single item
  // completes the list. The last two send nothing.
  for (let end = 0; end < 4; end++) await controller.getNextPage();
  expect(controller.subject.value).toMatchObject({ status: 'ready', paging: 'complete' });
  expect(itemsOf(controller)).toEqual([1, 2, 3, 4, 5]);
  expect(pages(fetch)).toEqual([1, 2, 3]);
});

test('a next page waits for a running refresh, and follows the refreshed list', async () => {
  const fetch = answer({ items: [1, 2] }, { items: [7, 8] }, { items: [9] });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  // The order matters: the refresh marks itself as running before its first await, so
  // `getNextPage` sees it and waits. Page 2 then follows [7, 8] and not [1, 2].
  await Promise.all([controller.getWithCurrentState(), controller.getNextPage()]);
  expect(itemsOf(controller)).toEqual([7, 8, 9]);
  expect(pages(fetch)).toEqual([1, 1, 2]);
});

test('a complete list that has grown refetches its last page', async () => {
  const grown = { items: [3, 4] };
  const fetch = answer({ items: [1, 2] }, { items: [3] }, new Error('offline'), grown, {
    items: [],
  });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  // Page 2 was the last one, so the page counter goes back from 2 to 1 and page 2 is requested
  // again. As that fails, the counter stays at 1 and the next call retries page 2. Of its reply
  // [3, 4] only 4 is added.
  await controller.getNewEnd();
  await controller.getNextPage();
  expect(itemsOf(controller)).toEqual([1, 2, 3, 4]);
  expect(pages(fetch)).toEqual([1, 2, 2, 2]);
});

test('a list that grows during a request gets the new item once the reply without it has come', async () => {
  const fetch = answer({ items: [1] }, { items: [1, 2] }, { items: [1, 2] }, { items: [3] });
  const controller = twoPerPage();
  // `getNewEnd` waits for the first reply, [1], which completes the list. It then asks for page 1
  // again and adds 2. In the second round the refreshed page is full, so the new item is looked
  // for on page 2.
  await Promise.all([controller.getFirstWithLoading(), controller.getNewEnd()]);
  expect(itemsOf(controller)).toEqual([1, 2]);
  await Promise.all([controller.getWithCurrentState(), controller.getNewEnd()]);
  expect(itemsOf(controller)).toEqual([1, 2, 3]);
  expect(pages(fetch)).toEqual([1, 1, 1, 2]);
});

test('an edit survives the reply to an earlier refresh, and no later one', async () => {
  answer({ items: [1] }, { items: [1] }, { items: [1] });
  const controller = twoPerPage();
  const votes = () => controller.resData?.items[0]?.votes;
  await controller.getFirstWithLoading();
  const refresh = controller.getWithCurrentState();
  controller.edit(({ items }) => ({ items: items.map((item) => ({ ...item, votes: 1 })) }));
  expect(votes()).toBe(1);
  // The reply has 0 votes, but the edit made since the request began is applied to it again. The
  // next refresh clears the edits as it starts, so its 0 stands.
  await refresh;
  expect(votes()).toBe(1);
  await controller.getWithCurrentState();
  expect(votes()).toBe(0);
});

test('an empty list is refetched when its page reopens, a filled one is not', async () => {
  const offline = new Error('offline');
  const fetch = answer({ items: [] }, offline, offline, { items: [1] });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  await controller.getNewEnd();
  // The failed `getNewEnd` has left the page counter at 0, yet page 1 is requested, because the
  // loop checks the count only after a reply. An empty list isn't worth keeping, so the error
  // replaces it.
  await controller.getFirstWithLoading();
  expect(controller.subject.value).toMatchObject({ status: 'error', resData: undefined });
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  expect(itemsOf(controller)).toEqual([1]);
  expect(pages(fetch)).toEqual([1, 1, 1, 1]);
});

test('a list to refetch on visit is kept if that fails', async () => {
  const fetch = answer({ items: [1] }, new Error('offline'), { items: [2] });
  const controller = twoPerPage(true);
  await controller.getFirstWithLoading();
  await controller.getFirstWithLoading();
  expect(itemsOf(controller)).toEqual([1]);
  await controller.getFirstWithLoading();
  expect(itemsOf(controller)).toEqual([2]);
  expect(pages(fetch)).toEqual([1, 1, 1]);
});

test('a list to refetch on visit gets all of its loaded pages again, and ends where they end', async () => {
  // One visit per failure or success: the first refetch gets [7, 1] but fails on page 2, so
  // nothing of it is shown. The second gets both pages, drops no item, and ends the list because
  // [2] isn't full.
  const lists = [[1, 2], [3, 4], [7, 1], new Error('offline'), [7, 1], [2]];
  const fetch = answer(...lists.map((items) => (Array.isArray(items) ? { items } : items)));
  const controller = twoPerPage(true);
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  await controller.getFirstWithLoading();
  expect(itemsOf(controller)).toEqual([1, 2, 3, 4]);
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  expect(itemsOf(controller)).toEqual([7, 1, 2]);
  expect(pages(fetch)).toEqual([1, 2, 1, 2, 1, 2]);
});

// A list in the reply counts for more than its status: 'error' with an empty list is still ready,
// while 'error' with null isn't.
test.each([
  [{}, 'ready'],
  [{ status: 'success' }, 'ready'],
  [{ status: null, error: null }, 'ready'],
  [{ status: 'error', items: [] }, 'ready'],
  [{ status: 'error', items: null }, 'error'],
  [{ error: 'busy' }, 'error'],
])('the first reply %j reads as "%s"', async (reply, status) => {
  answer(reply);
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  expect(controller.subject.value.status).toBe(status);
});

test('a page that fails keeps the list and can be retried', async () => {
  const fetch = answer({ items: [1, 2] }, new Error('offline'), { items: [3] });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  await controller.getNextPage();
  expect(controller.subject.value.paging).toBe('failed');
  expect(itemsOf(controller)).toEqual([1, 2]);
  // The failed request didn't advance the page counter, so this asks for page 2 again.
  await controller.getNextPage();
  expect(itemsOf(controller)).toEqual([1, 2, 3]);
  expect(pages(fetch)).toEqual([1, 2, 2]);
});

test('a refresh restarts the list and discards a pending page', async () => {
  let arrive = (_: unknown) => {};
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const fetch = answer({ items: [1, 2] }, late, { items: [8, 9] }, { items: [10] });
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  const next = controller.getNextPage();
  await controller.getWithCurrentState();
  // The refresh has sent a newer request by now, so this reply is dropped and 3 and 4 never join
  // the list.
  arrive({ items: [3, 4] });
  await next;
  await controller.getNextPage();
  expect(itemsOf(controller)).toEqual([8, 9, 10]);
  expect(pages(fetch)).toEqual([1, 2, 1, 2]);
});

// A full page of known items makes the same call go on to the next page. It stops once a page
// brings nothing beyond the known pages just before it. In the third case [4, 3] is known, [2, 1]
// adds to that run, and [1, 4] lies wholly within it, so the fifth request is the last. A null
// entry is left out of the list but counts towards a full page.
test.each([
  ['new items have pushed the loaded ones onto the next page', [[1, 2], [1, 2], [3]], [1, 2, 3]],
  [
    'the panel sends the same page for every number',
    [
      [1, 2],
      [1, 2],
      [1, 2],
    ],
    [1, 2],
  ],
  [
    'the panel repeats its pages in another order',
    [
      [1, 2],
      [3, 4],
      [4, 3],
      [2, 1],
      [1, 4],
    ],
    [1, 2, 3, 4],
  ],
  ['a full page has a null entry', [[1, null], [2, null], [3]], [1, 2, 3]],
])('paging ends at the last item when %s', async (_, sent, items) => {
  const fetch = answer(...sent.map((items) => ({ items })));
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  for (let end = 0; end < 4; end++) await controller.getNextPage();
  expect(itemsOf(controller)).toEqual(items);
  expect(controller.subject.value.paging).toBe('complete');
  // Without this, a panel that repeats its pages could cause extra requests unnoticed, as the
  // items would stay the same.
  expect(fetch).toHaveBeenCalledTimes(sent.length);
});

test.each([
  ['no connection', new Error('offline')],
  ['an error status', Response.json({ items: [7] }, { status: 500 })],
  ['a page in place of JSON', new Response('<html>')],
  ['a reply of another shape', { items: 'none' }],
])('%s is an error, and a refresh keeps what was loaded', async (_, failure) => {
  answer({ items: [1] }, failure);
  const controller = twoPerPage();
  await controller.getFirstWithLoading();
  expect(await controller.getWithCurrentState()).toBe(false);
  expect(controller.subject.value.status).toBe('error');
  expect(itemsOf(controller)).toEqual([1]);
});

test('a failure that quotes the address is logged without the token', async () => {
  answer(new Error(`Not found: http://panel/list/${settings.appToken}`));
  await twoPerPage().getFirstWithLoading();
  expect(console.error).toHaveBeenLastCalledWith(
    'HTTP ERROR: ',
    'Not found: http://panel/list/TOKEN',
  );
});

// The log names the place and the expected type, or a fixed text. A JSON parser's own message can
// quote the input, which here would reveal 'secret'.
test.each([
  ['a value of the wrong type', '{"items":["secret"]}', 'items.0: expected number'],
  ['broken JSON', '{"key":secret}', 'the reply is not JSON'],
])('%s is logged without quoting the reply', async (_, body, line) => {
  answer(new Response(body));
  await twoPerPage().getFirstWithLoading();
  expect(console.error).toHaveBeenLastCalledWith('HTTP ERROR: ', line);
});
