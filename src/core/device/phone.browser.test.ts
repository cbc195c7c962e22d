/*
 * Runs the phone implementation in a browser, on Capacitor's real Android bridge script with a
 * fake native side. A plugin call leaves through `androidBridge.postMessage`; `answer` records it
 * in `calls`, runs the handler from `answers` and sends the result back through `fromNative`.
 * `emit` uses the same way back for native events. The globals must be set before the bridge
 * script runs, and the script before the phone modules are imported. Tests share this state, so a
 * test that needs handlers replaces `answers` itself.
 */
import bridge from '@capacitor/android/capacitor/src/main/assets/native-bridge.js?raw';
import * as v from 'valibot';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import ownPlugin from '../../../native/java/ir/narvil/app/PhonePlugin.java?raw';
import { ApiMan } from '../api/apiMan';
import { pageStack } from '../router/kivRouter';
import type { Device } from './device';

interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  // biome-ignore lint/suspicious/noExplicitAny: the options differ per method.
  options: any;
}

/** The fake phone's handlers, by "Plugin.method". Throwing rejects the call. May be async. */
let answers: Record<string, (options: Call['options']) => unknown> = {};
/**
 * Names and options in order of arrival. Listener registrations are left out, so `calls.at(-1)` is
 * the last real request.
 */
let calls: [string, Call['options']][] = [];
/**
 * Callback ids by event name, filled when the app registers its listeners. `emit` needs the id to
 * reach the listener.
 */
const listeners: Record<string, string> = {};

const page = window as unknown as {
  Capacitor: { fromNative(result: object): void };
} & Record<string, unknown>;

async function answer({ callbackId, pluginId, methodName, options }: Call): Promise<void> {
  // A registration gets no reply here. Its callback id is kept for the events that follow.
  if (methodName === 'addListener') {
    listeners[options.eventName] = callbackId;
    return;
  }
  const name = `${pluginId}.${methodName}`;
  calls.push([name, options]);
  try {
    // A method without a handler succeeds with an empty object, so tests define only the answers
    // they care about.
    const data = (await answers[name]?.(options)) ?? {};
    // The timer delivers the result in a later task, and keeps an exception from the receiving
    // code out of this `catch`, which would otherwise report it as a failed call.
    setTimeout(() => page.Capacitor.fromNative({ callbackId, success: true, data }));
  } catch (error) {
    setTimeout(() => page.Capacitor.fromNative({ callbackId, success: false, error }));
  }
}

/**
 * `save` marks the callback as one to keep, since an event can be sent more than once, as the back
 * button test does.
 */
const emit = (event: string, data: object) =>
  page.Capacitor.fromNative({ callbackId: listeners[event], success: true, save: true, data });

/**
 * Describes a plugin the way the native side announces it. The listener methods have no `rtype`
 * because they work with a callback instead of a promise.
 */
const header = (name: string, methods: string[]) => ({
  name,
  methods: [
    { name: 'addListener' },
    { name: 'removeListener' },
    ...methods.map((method) => ({ name: method, rtype: 'promise' })),
  ],
});

let phone: Device;
const onLink = vi.fn();

/** The page of the packed app: the real bridge, with our answers in place of the phone's. */
beforeAll(async () => {
  // The names are read from the Java source, so the fake plugin offers the methods that the native
  // one declares, and a renamed method shows up here.
  const ownMethods = [...ownPlugin.matchAll(/@PluginMethod\s+public void (\w+)/g)];
  page.WEBVIEW_SERVER_URL = 'https://localhost';
  // Makes the bridge route `fetch` through its native HTTP plugin, which the test of panel
  // requests relies on.
  page.CapacitorHttpAndroidInterface = { isEnabled: () => true };
  page.androidBridge = { postMessage: (call: string) => void answer(JSON.parse(call)) };
  page.Capacitor = {
    Plugins: {},
    PluginHeaders: [
      header(
        'Phone',
        ownMethods.map(([, name = '']) => name),
      ),
      header('App', ['minimizeApp']),
      header('Filesystem', ['writeFile', 'appendFile', 'deleteFile']),
    ],
  } as never;
  // The phone modules are imported dynamically after this, because `isPhone` reads the global
  // `Capacitor` once, while its module loads.
  new Function(bridge)();
  phone = (await import('./phone')).phone;
  (await import('./phoneEvents')).listenToPhone(onLink);
});

beforeEach(() => {
  calls = [];
  // Download ids are stored by file name. Left in place, they would make the next test take over
  // or remove an earlier download.
  localStorage.clear();
});

const order = { url: 'https://panel/a.mp3', name: 'a.mp3', title: 'آهنگ', keep: false };
/**
 * By default a download is under way: status 2 is neither pending, done nor failed, and a total of
 * -1 is reported as unknown.
 */
const row = { status: 2, reason: 0, received: 0, total: -1, type: 'audio/mpeg', path: '' };

/** Starts a download for which the fake download manager reports these states, in order. */
function download(...rows: Partial<typeof row>[]) {
  // Each query uses up one state, including the query that checks a stored download. The last
  // state is repeated, so polling can go on; without states, the defaults of `row` apply.
  answers = {
    'Phone.startDownload': () => ({ id: '7' }),
    'Phone.downloadState': () => ({ ...row, ...(rows.length > 1 ? rows.shift() : rows[0]) }),
  };
  const stop = new AbortController();
  const onProgress = vi.fn();
  return { stop, onProgress, ended: phone.download(order, onProgress, stop.signal) };
}

test("a native download reports its progress, but not while it's queued, and returns the path", async () => {
  const { onProgress, ended } = download(
    { status: 1 },
    { received: 5, total: 10 },
    { status: 8, received: 10, total: 10, path: 'content://downloads/7' },
  );
  expect(await ended).toBe('content://downloads/7');
  // The pending state is skipped because the browser is online. The final state is still reported
  // before the path is returned, hence the second pair.
  expect(onProgress.mock.calls).toEqual([
    [5, 10],
    [10, 10],
  ]);
});

// Reasons 1006 and 1004 have their own kinds; 404 isn't in the table and falls back to "server".
// An HTML page fails even though its status is 8, done.
test.each([
  ['a full disk', { status: 16, reason: 1006 }, 'space'],
  ['a lost connection', { status: 16, reason: 1004 }, 'connection'],
  ['a missing file', { status: 16, reason: 404 }, 'server'],
  ['a web page', { status: 8, type: 'text/html' }, 'server'],
])('%s fails the download and removes it', async (_, end, kind) => {
  await expect(download(end).ended).rejects.toMatchObject({ kind });
  expect(calls).toContainEqual(['Phone.removeDownload', { id: '7' }]);
});

test.each([
  ['when the new one is complete', { status: 8 }, true, ['3']],
  ['not for a download that fails', { status: 16 }, true, ['7']],
  ['not if it was already deleted', { status: 8 }, false, []],
])('the earlier file of a name is removed %s', async (_, end, found, removed) => {
  // Id 3 is the file saved earlier, 7 the new download. The single state answers for both, so
  // `hasFile` decides whether 3 still counts.
  localStorage.setItem('download_a.mp3', '3');
  const { ended } = download(end);
  // `download` has just replaced `answers`, so this comes after it. It is in time, as the file is
  // asked for only after the state has arrived.
  answers['Phone.hasFile'] = () => ({ found });
  await ended.catch(() => {});
  const removals = calls.filter(([name]) => name === 'Phone.removeDownload');
  expect(removals.map(([, { id }]) => id)).toEqual(removed);
});

test.each([
  ['a running download is taken over', [{ received: 5 }, { status: 8 }], true, 0],
  ['a finished download is taken over', [{ status: 8 }], true, 0],
  ['a failed download is started again', [{ status: 16 }, { status: 8 }], true, 1],
  ['a deleted download is started again', [{ status: 8 }], false, 1],
])('after a restart of the app, %s', async (_, states, found, starts) => {
  download();
  // The first download has no answer to its poll and hangs, like one whose app was closed midway.
  answers['Phone.downloadState'] = () => new Promise(() => {});
  // By the first poll, id 7 is already stored as unfinished, which is what the second download
  // finds.
  await expect.poll(() => calls.at(-1)).toEqual(['Phone.downloadState', { id: '7' }]);
  calls = [];
  // The check of the stored id takes the first state. With 16 and then 8, it sees a failure,
  // starts anew, and the poll gets the 8.
  const { ended } = download(...states);
  answers['Phone.hasFile'] = () => ({ found });
  await ended;
  expect(calls.filter(([name]) => name === 'Phone.startDownload')).toHaveLength(starts);
});

test('a stopped download is removed', async () => {
  const { stop, ended } = download({ received: 1 });
  stop.abort('stopped');
  // `throwIfAborted` throws the abort reason itself, so the promise rejects with the plain string.
  await expect(ended).rejects.toBe('stopped');
  expect(calls).toContainEqual(['Phone.removeDownload', { id: '7' }]);
});

test('panel requests are sent natively, which bypasses CORS', async () => {
  answers = {
    'CapacitorHttp.request': ({ url, method, data }) => ({
      url,
      status: 200,
      headers: { 'Content-Type': 'application/json' },
      data: { method, sent: JSON.parse(data) },
    }),
  };
  const schema = v.object({ method: v.string(), sent: v.object({ id: v.string() }) });
  // The second argument travels as the JSON body of a POST, which the fake sends back for
  // comparison.
  const { resData } = await ApiMan.get({ url: 'https://panel/post', schema }, { id: '5' });
  expect(resData).toEqual({ method: 'POST', sent: { id: '5' } });
});

test('an upload is copied to the cache in chunks and sent from there', async () => {
  const pieces: string[] = [];
  answers = {
    'Filesystem.writeFile': () => ({ uri: 'file:///cache/a.txt' }),
    'Filesystem.appendFile': ({ data }) => void pieces.push(atob(data)),
    'Phone.upload': ({ url }) => {
      // The URL must match the upload's, since progress for other URLs is ignored.
      emit('uploadProgress', { url, sent: 1 });
      return { status: 200, reply: '{"link":"x"}' };
    },
  };
  const file = new File(['x'.repeat(600_000)], 'a.txt');
  const onProgress = vi.fn();
  const upload = { url: 'https://panel/upload', field: 'upload', file };
  expect(await phone.upload(upload, onProgress)).toBe('{"link":"x"}');
  // Decoded sizes: one full chunk of 512 * 1024 bytes, then the remaining 600,000 - 524,288 =
  // 75,712.
  expect(pieces.map(({ length }) => length)).toEqual([524_288, 75_712]);
  expect(onProgress).toHaveBeenCalledWith(1, 600_000);
  expect(calls.at(-1)).toEqual(['Filesystem.deleteFile', { path: 'file:///cache/a.txt' }]);
});

test('on a full disk, a partial copy of a file is removed', async () => {
  answers = {
    'Filesystem.writeFile': () => ({ uri: 'file:///cache/a.png' }),
    'Filesystem.appendFile': () => {
      // The bridge turns the fields of a native error into an exception, so an object with a
      // message is enough.
      throw { message: 'ENOSPC' };
    },
  };
  const shared = phone.share({ text: 'متن', picture: new File(['x'], 'a.png') });
  await expect(shared).rejects.toThrow('ENOSPC');
  expect(calls.at(-1)).toEqual(['Filesystem.deleteFile', { path: 'file:///cache/a.png' }]);
});

test('the back button minimises the app only on the first page', async () => {
  pageStack.start('');
  // The first press pops this view and settles `closed`; the second finds nothing left to pop.
  const closed = pageStack.openView(null);
  emit('backButton', {});
  await closed;
  expect(calls).not.toContainEqual(['App.minimizeApp', {}]);
  emit('backButton', {});
  await expect.poll(() => calls).toContainEqual(['App.minimizeApp', {}]);
});

test('a deep link is forwarded to the app', () => {
  const url = 'ir.narvil.app://pay?status=success&ref=77';
  emit('appUrlOpen', { url });
  expect(onLink).toHaveBeenCalledWith(url);
});
