import type { Device, DownloadOrder, Follow } from './device';
import { fetchFile } from './fetchFile';

/** Folders in the browser's own file system: for the app, and for files on their way to the user. */
const kept = 'kept';
const passing = 'passing';

/** A tab shows a file as a page of the app: HTML or SVG could run code there and read the login. */
const harmless = /^(audio|video)\/[\w-]+$|^image\/\w+$|^application\/pdf$|^text\/plain$/;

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
    const file = await fileAt(path);
    if (!harmless.test(file.type)) throw new Error(`Not shown in a tab: ${file.type}`);
    const opened = window.open(URL.createObjectURL(file), '_blank');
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
  const handle = await folder.getFileHandle(name, { create: true });
  const { bytes, stopTelling } = count(reply, follow);
  try {
    await bytes.pipeTo(await handle.createWritable(), { signal });
  } catch (error) {
    if ((await handle.getFile()).size === 0) await folder.removeEntry(name);
    throw error;
  } finally {
    stopTelling();
  }
}

/** Tells of the bytes that pass, by the clock: so the last ones before a silence are told, too. */
function count(reply: Response, follow: Follow) {
  const total = Number(reply.headers.get('Content-Length')) || undefined;
  let received = 0;
  follow(received, total);
  const timer = setInterval(() => follow(received, total), 100);
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, next) {
      received += chunk.length;
      next.enqueue(chunk);
    },
    flush: () => follow(received, received),
  });
  const bytes = (reply.body ?? new Blob().stream()).pipeThrough(counter);
  return { bytes, stopTelling: () => clearInterval(timer) };
}
