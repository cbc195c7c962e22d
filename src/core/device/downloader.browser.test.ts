/*
 * Runs real downloads through the controller and the browser's device code, with the server's
 * behaviour chosen by the `end` value in the URL. The final step, a click on a link, is
 * intercepted, so a test sees what would be saved without a file reaching the user. Each test
 * builds its own controller and follows the states it publishes. Several then look into the origin
 * private file system, where downloads are first written, to check what remains.
 */
import { expect, test, vi } from 'vitest';
import { boxes } from '../storage/records';
import { device } from './device';
import { type DownloadState, SimpleFileDownloaderController } from './downloader';

/** Records the name and size of each file that the browser is asked to save. */
function watchSaved() {
  // The size is a promise because the click handler is synchronous. The fetch starts at once, as
  // `saveAs` revokes the blob URL after a minute.
  const saved: [string, Promise<number>][] = [];
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLElement) {
    const { download, href } = this as HTMLAnchorElement;
    saved.push([download, fetch(href).then(async (file) => (await file.blob()).size)]);
  });
  return saved;
}

function download(end: string, options = {}) {
  const url = `/transfers/download/song.mp3?end=${end}`;
  // `options` comes last, so a test can replace the URL or id. The constructor is called directly
  // because `downloadOf` would return the same controller for a repeated id and URL.
  const controller = new SimpleFileDownloaderController({ url, id: `song-${end}`, ...options });
  const seen: DownloadState[] = [];
  controller.subject.subscribe(() => seen.push(controller.subject.value));
  return { controller, seen };
}

const leftBehind = async (name: string) => {
  const root = await navigator.storage.getDirectory();
  // Must match `tempFolder` in browserFiles.ts. Creating the folder keeps a missing one from
  // rejecting, so false means that the file itself is absent.
  const folder = await root.getDirectoryHandle('passing', { create: true });
  return folder.getFileHandle(name).then(
    () => true,
    () => false,
  );
};

test('a download reports its progress and saves the file', async () => {
  const saved = watchSaved();
  const { controller, seen } = download('complete');
  await controller.startDownload();
  // Reports repeat every 100 ms, so equal neighbours are collapsed before the order is compared.
  expect(
    seen.map(({ status }) => status).filter((status, i, all) => status !== all[i - 1]),
  ).toEqual(['preparing', 'started', 'inProgress', 'compeleted']);
  expect(seen.at(-1)).toMatchObject({ receivedBytes: 1_000_000, totalBytes: 1_000_000 });
  expect(saved[0]?.[0]).toBe('song-complete.mp3');
  expect(await saved[0]?.[1]).toBe(1_000_000);
});

test.each([
  ['break', 'ارتباط با اینترنت قطع شد.'],
  ['missing', 'سرور پاسخ درستی نداد.'],
  ['page', 'سرور پاسخ درستی نداد.'],
])(
  'a download that ends with "%s" reports the cause and leaves nothing behind',
  async (end, cause) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const saved = watchSaved();
    const { controller } = download(end);
    await controller.startDownload();
    expect(controller.subject.value).toMatchObject({ status: 'failed', receivedBytes: 0 });
    expect(controller.subject.value.message).toContain(cause);
    expect(await leftBehind(`song-${end}.mp3`)).toBe(false);
    expect(saved).toEqual([]);
  },
);

test('a stopped download leaves nothing behind, and can be started again', async () => {
  const { controller } = download('stall');
  for (const _ of ['first', 'second']) {
    // Not awaited yet: the transfer stalls, so this promise settles only after the stop.
    const ended = controller.startDownload();
    await expect.poll(() => controller.subject.value.receivedBytes).toBeGreaterThan(0);
    controller.stopDownload();
    await ended;
    expect(controller.subject.value).toMatchObject({ status: 'stopped', receivedBytes: 0 });
    expect(await leftBehind('song-stall.mp3')).toBe(false);
  }
});

// The last number is the limit in `stallDetector`. A known size already counts as a reply, so that
// row gets 60 seconds although no byte has arrived.
test.each([
  ['the server never responds', 'silence', { status: 'started' }, 10_000],
  ['only its size arrives', 'size', { totalBytes: 1_000_000 }, 60_000],
  ['it stalls midway', 'stall', { receivedBytes: 500_000 }, 60_000],
])('a download times out if %s, but not too early', async (_, end, reached, patience) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { controller, seen } = download(end);
  const ended = controller.startDownload();
  await expect.poll(() => controller.subject.value).toMatchObject(reached);
  const now = Date.now();
  // Only the clock is faked; the report timer keeps running. With a limit of 60,000, the jump to
  // 30,000 also passes the 10,000 reply limit, which proves that the longer one applies.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(now + patience / 2);
  const reports = seen.length;
  // Waits for at least two more reports, so that the stall check has run with the new time.
  await expect.poll(() => seen.length).toBeGreaterThan(reports + 1);
  expect(controller.isRunning).toBe(true);
  clock.mockReturnValue(now + patience + 1000);
  await ended;
  clock.mockRestore();
  expect(controller.subject.value.message).toContain('ارتباط با اینترنت قطع شد.');
  expect(await leftBehind(`song-${end}.mp3`)).toBe(false);
});

test.each([
  ['mp3', true],
  ['png', true],
  ['svg', false],
  ['html', false],
  ['xml', false],
])('a downloaded .%s may be opened in a same-origin tab: %s', async (kind, shown) => {
  watchSaved();
  // A truthy return value stands for an opened tab; null would make `openFile` throw. Earlier
  // rows' calls are cleared because the count is compared below.
  const open = vi.spyOn(window, 'open').mockClear().mockReturnValue(window);
  const { controller } = download(kind, { url: `/transfers/download/a.${kind}?end=complete` });
  await controller.startDownload();
  await (await device()).openFile(controller.subject.value.path ?? '').catch(() => {});
  expect(open).toHaveBeenCalledTimes(Number(shown));
});

test('a kept file is recorded and can be found again', async () => {
  watchSaved();
  await download('complete', {
    id: 'film',
    title: 'فیلم',
    reqToSaveToHive: true,
  }).controller.startDownload();
  // The record is stored under the id, while its `fileId` holds the title.
  const record = await boxes.downloadedFiles.get('film');
  expect(record).toMatchObject({ fileId: 'فیلم', isComplete: true });
  const { sourceOf } = await device();
  const source = await sourceOf(record?.filePath ?? '');
  expect((await (await fetch(source ?? '')).blob()).size).toBe(1_000_000);
  expect(await sourceOf('kept/other.mp3')).toBeUndefined();
});

test('the browser saves the picture instead of setting the wallpaper', async () => {
  const saved = watchSaved();
  expect(await (await device()).setWallpaper('/assets/icon/logo1.svg?v=2')).toBe(false);
  expect(saved[0]?.[0]).toBe('logo1.svg');
});
