import type { Device, DownloadOrder, Follow } from './device';
import { fetchFile } from './fetchFile';

/** Folders in the browser's own file system: for the app, and for files on their way to the user. */
const kept = 'kept';
const passing = 'passing';

export const browserFiles: Pick<Device, 'download' | 'openFile' | 'sourceOf'> = {
  async download(order, follow, signal) {
    const folderName = order.keep ? kept : passing;
    const folder = await folderOf(folderName);
    if (!order.keep) await tidy(folder);
    const path = `${folderName}/${order.name}`;
    await receive(order, folder, follow, signal);
    saveAs(await fileAt(path), order.name);
    return path;
  },

  async openFile(path) {
    const opened = window.open(URL.createObjectURL(await fileAt(path)), '_blank');
    if (!opened) throw new Error('The browser opens windows only right after a tap.');
  },

  async sourceOf(path) {
    const file = await fileAt(path).catch(() => undefined);
    return file && URL.createObjectURL(file);
  },
};

/** Lets the browser put it where it puts downloads. */
export function saveAs(file: Blob, name: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

async function folderOf(name: string): Promise<FileSystemDirectoryHandle> {
  const root = await navigator.storage.getDirectory();
  return root.getDirectoryHandle(name, { create: true });
}

async function fileAt(path: string): Promise<File> {
  const [folder = '', name = ''] = path.split('/');
  return (await (await folderOf(folder)).getFileHandle(name)).getFile();
}

/** Only old files go: the browser may still be copying the last one to the user. */
async function tidy(folder: FileSystemDirectoryHandle): Promise<void> {
  const anHourAgo = Date.now() - 3_600_000;
  for await (const entry of folder.values()) {
    if (entry.kind !== 'file') continue;
    const { lastModified } = await entry.getFile();
    if (lastModified < anHourAgo) await folder.removeEntry(entry.name);
  }
}

/** Streams the file to the disk. An earlier file of that name stays until this one is complete. */
async function receive(
  { url, name }: DownloadOrder,
  folder: FileSystemDirectoryHandle,
  follow: Follow,
  signal: AbortSignal,
): Promise<void> {
  const reply = await fetchFile(url, signal);
  const total = Number(reply.headers.get('Content-Length')) || undefined;
  follow(0, total);
  const handle = await folder.getFileHandle(name, { create: true });
  try {
    const counted = (reply.body ?? new Blob().stream()).pipeThrough(counter(follow, total));
    await counted.pipeTo(await handle.createWritable(), { signal });
  } catch (error) {
    if ((await handle.getFile()).size === 0) await folder.removeEntry(name);
    throw error;
  }
}

/** Tells of the bytes that pass, a few times a second. */
function counter(follow: Follow, total?: number): TransformStream<Uint8Array, Uint8Array> {
  let received = 0;
  let told = 0;
  return new TransformStream({
    transform(chunk, next) {
      received += chunk.length;
      next.enqueue(chunk);
      if (performance.now() - told < 100) return;
      told = performance.now();
      follow(received, total);
    },
    flush: () => follow(received, received),
  });
}
