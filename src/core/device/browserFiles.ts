import type { Device, DownloadRequest, ProgressListener } from './device';
import { fetchFile } from './fetchFile';

/** Folders in the origin private file system: for files the app plays later, and temporary ones. */
const keptFolder = 'kept';
const tempFolder = 'passing';

/** A blob URL has the app's origin, where HTML or SVG could run scripts and read the session. */
const safeTypes = /^(audio|video)\/[\w-]+$|^image\/\w+$|^application\/pdf$|^text\/plain$/;

export const browserFiles: Pick<Device, 'download' | 'openFile' | 'sourceOf'> = {
  async download(request, onProgress, signal) {
    const folderName = request.keep ? keptFolder : tempFolder;
    const folder = await folderOf(folderName);
    if (!request.keep) await removeOldFiles(folder);
    const path = `${folderName}/${request.name}`;
    await receive(request, folder, onProgress, signal);
    saveAs(await fileAt(path), request.name);
    return path;
  },

  async openFile(path) {
    const file = await fileAt(path);
    if (!safeTypes.test(file.type)) throw new Error(`Unsafe to open in a tab: ${file.type}`);
    const opened = window.open(URL.createObjectURL(file), '_blank');
    if (!opened) throw new Error('The browser blocked the new tab.');
  },

  async sourceOf(path) {
    const file = await fileAt(path).catch(() => undefined);
    return file && URL.createObjectURL(file);
  },
};

/** Saves the file to the browser's download folder. */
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

/** Recent files are spared: the browser may still be copying them to the download folder. */
async function removeOldFiles(folder: FileSystemDirectoryHandle): Promise<void> {
  const anHourAgo = Date.now() - 3_600_000;
  for await (const entry of folder.values()) {
    if (entry.kind !== 'file') continue;
    const { lastModified } = await entry.getFile();
    if (lastModified < anHourAgo) await folder.removeEntry(entry.name);
  }
}

/** Streams the file to disk. An existing file of that name is replaced only on completion. */
async function receive(
  { url, name }: DownloadRequest,
  folder: FileSystemDirectoryHandle,
  onProgress: ProgressListener,
  signal: AbortSignal,
): Promise<void> {
  const progress: Progress = { received: 0 };
  const report = () => onProgress(progress.received, progress.total);
  // On a timer, so that the reports continue when the transfer stalls.
  const timer = setInterval(report, 100);
  try {
    const reply = await fetchFile(url, signal);
    progress.total = Number(reply.headers.get('Content-Length')) || undefined;
    report();
    await write(countBytes(reply, progress), folder, name, signal);
    onProgress(progress.received, progress.received);
  } finally {
    clearInterval(timer);
  }
}

interface Progress {
  received: number;
  total?: number;
}

function countBytes(reply: Response, progress: Progress): ReadableStream<Uint8Array> {
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, next) {
      progress.received += chunk.length;
      next.enqueue(chunk);
    },
  });
  return (reply.body ?? new Blob().stream()).pipeThrough(counter);
}

async function write(
  bytes: ReadableStream<Uint8Array>,
  folder: FileSystemDirectoryHandle,
  name: string,
  signal: AbortSignal,
): Promise<void> {
  const handle = await folder.getFileHandle(name, { create: true });
  try {
    await bytes.pipeTo(await handle.createWritable(), { signal });
  } catch (error) {
    if ((await handle.getFile()).size === 0) await folder.removeEntry(name);
    throw error;
  }
}
