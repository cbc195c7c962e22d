/*
 * Checks how calls to the panel end when replies are slow, refused, broken or absent. Stubbed
 * fetch functions play the panel, and fake timers let waits of several minutes pass at once. Reads
 * go through ApiMan.get directly, and writes through panelWrite, which turns the same result into
 * stored, unsure and refused.
 */
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiMan } from './apiMan';
import { panelWrite } from './panelWrite';

const url = 'http://panel/endpoint';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A part of a reply, after a pause in seconds. */
type Part = [pause: number, text: string];

/** Stubs a panel that sends its headers with the first part. */
function slowPanel(...[first, ...parts]: [Part, ...Part[]]) {
  const send = async ([pause, text]: Part) => {
    await new Promise((resolve) => setTimeout(resolve, pause * 1000));
    return new TextEncoder().encode(text);
  };
  vi.stubGlobal('fetch', async () => {
    const start = await send(first);
    const body = new ReadableStream({
      async start(reply) {
        reply.enqueue(start);
        for (const part of parts) reply.enqueue(await send(part));
        reply.close();
      },
    });
    return new Response(body);
  });
}

test('a long reply is read to its end as long as it keeps arriving', async () => {
  // The call must start before the timers run and be awaited after them, or it would wait for a
  // clock that stands still.
  const read = async () => {
    const call = ApiMan.get({ url, schema: v.object({ a: v.number() }) });
    await vi.runAllTimersAsync();
    return call;
  };
  // The parts take 60 s together, twice the 30 s of silence allowed to a read outside the packed
  // app, but each one restarts the wait.
  slowPanel([20, '{"a"'], [20, ':'], [20, '1}']);
  expect(await read()).toMatchObject({ resData: { a: 1 } });
  // This single pause of 40 s exceeds the limit, although the reply had begun.
  slowPanel([1, '{"a"'], [40, ':1}']);
  expect(await read()).toMatchObject({ unreachable: true });
});

const success = { status: 'success' };
/**
 * This promise ignores the abort signal, so only the rejection by the silence timer can end the
 * call.
 */
const never = () => new Promise<Response>(() => {});
const lost = async () => Promise.reject(new TypeError('Failed to fetch'));

// A reply that isn't a success is a refusal. Without a reply the write may still have arrived,
// which makes it unsure. A 504 is both: its page isn't JSON, but the status of the unread reply
// still counts.
test.each([
  ['accepted', async () => Response.json(success), { stored: true }],
  ['refused', async () => Response.json({ status: 'error' }), { stored: false, refused: true }],
  [
    'an error, whatever the body says',
    async () => Response.json(success, { status: 500 }),
    { stored: false, unsure: false, refused: true },
  ],
  [
    "a gateway's time-out",
    async () => new Response('<html>', { status: 504 }),
    { unsure: true, refused: true },
  ],
  ['no answer', never, { stored: false, unsure: true, refused: false }],
  ['a lost connection', lost, { stored: false, unsure: true, refused: false }],
])('the outcome of a write: %s', async (_, fetch, outcome) => {
  vi.stubGlobal('fetch', fetch);
  const call = panelWrite(url, {});
  await vi.runAllTimersAsync();
  expect(await call).toMatchObject(outcome);
});

test('a write waits long for a slow panel, and one made offline has surely failed', async () => {
  // A pause of 100 s would end a read, but a write may wait 180 s.
  slowPanel([100, JSON.stringify(success)]);
  const call = panelWrite(url, {});
  await vi.runAllTimersAsync();
  expect(await call).toMatchObject({ stored: true });
  vi.stubGlobal('fetch', lost);
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  // The online state is read before the request, so the same lost connection now leaves no doubt.
  expect(await panelWrite(url, {})).toMatchObject({ stored: false, unsure: false });
});
