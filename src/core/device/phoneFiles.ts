import { Capacitor } from '@capacitor/core';
import { Directory, Filesystem } from '@capacitor/filesystem';
import { settings } from '@/settings';
import { preferences } from '../storage/preferences';
import type { Device, DownloadRequest, ProgressListener } from './device';
import { Fault, type FaultKind } from './fault';
import { safeName } from './fileName';
import { Phone } from './phonePlugin';
import { toDataUrl } from './toDataUrl';

const folder = settings.appName;

export const phoneFiles: Pick<
  Device,
  'allowSaving' | 'download' | 'openFile' | 'sourceOf' | 'upload'
> = {
  async allowSaving() {
    await Phone.allowSaving().catch((error) => {
      throw new Fault('permission', String(error));
    });
  },

  async download(request, onProgress, signal) {
    const { name } = request;
    const earlier = await storedDownload(`download_${name}`);
    const download = await startOrTakeOver(request);
    const path = await pollDownload(download, onProgress, signal)
      .catch(async (error) => {
        await Phone.removeDownload(download);
        throw error;
      })
      .finally(() => preferences.remove(`unfinished_${name}`));
    preferences.set(`download_${name}`, download.id);
    if (earlier) await Phone.removeDownload(earlier);
    return path;
  },

  openFile: (path) => Phone.openFile({ path }),

  async sourceOf(path) {
    const { found } = await Phone.hasFile({ path });
    return found ? Capacitor.convertFileSrc(path) : undefined;
  },

  async upload({ url, field, file }, onProgress) {
    const path = await copyToCache(file);
    const listening = await Phone.addListener('uploadProgress', (progress) => {
      if (progress.url === url) onProgress(progress.sent, file.size);
    });
    try {
      const { status, reply } = await Phone.upload({ url, field, path }).catch((error) => {
        throw new Fault('connection', String(error));
      });
      if (status >= 400) throw new Fault('server', `HTTP status ${status}`);
      return reply;
    } finally {
      await listening.remove();
      await Filesystem.deleteFile({ path });
    }
  },
};

/** Status and reason codes of Android's download manager. */
const pending = 1;
const done = 8;
const failed = 16;
const downloadFaults: Record<number, FaultKind> = {
  // A generic file error, which is how a disk that fills up mid-download is reported.
  1001: 'space',
  1004: 'connection',
  1006: 'space',
  1008: 'connection',
};

/** The system continues a download when the app ends, so the next request takes it over. */
async function startOrTakeOver(request: DownloadRequest): Promise<{ id: string }> {
  const { url, name, title, toAlbum = false } = request;
  const download =
    (await storedDownload(`unfinished_${name}`)) ??
    (await Phone.startDownload({ url, name, title, folder, toAlbum }));
  preferences.set(`unfinished_${name}`, download.id);
  return download;
}

/** Returns the stored download if it is still running, or its file exists. */
async function storedDownload(key: string): Promise<{ id: string } | undefined> {
  const id = preferences.get(key);
  const state = id && (await Phone.downloadState({ id }).catch(() => undefined));
  if (!state || state.status === failed) return undefined;
  const isThere = state.status !== done || (await Phone.hasFile({ path: state.path })).found;
  return isThere ? { id } : undefined;
}

/** Polls the system's download manager until the download ends. Returns the file's path. */
async function pollDownload(
  download: { id: string },
  onProgress: ProgressListener,
  signal: AbortSignal,
): Promise<string> {
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, 250));
    signal.throwIfAborted();
    const { status, reason, received, total, type, path } = await Phone.downloadState(download);
    if (status === failed) throw new Fault(downloadFaults[reason] ?? 'server', `Reason ${reason}`);
    // Android runs only a few downloads at a time. Without a connection, it queues them as well.
    const isQueued = status === pending && navigator.onLine;
    if (!isQueued) onProgress(received, total > 0 ? total : undefined);
    if (status !== done) continue;
    if (type?.startsWith('text/html'))
      throw new Fault('server', 'Expected a file, got an HTML page.');
    return path;
  }
}

const chunkSize = 512 * 1024;

/**
 * Native plugins take files by path, so this writes the file to the cache, in chunks. On a full disk
 * it throws, and leaves nothing behind.
 */
export async function copyToCache(file: File): Promise<string> {
  const place = { path: `outgoing/${safeName(file.name)}`, directory: Directory.Cache };
  const { uri } = await Filesystem.writeFile({ ...place, data: '', recursive: true });
  try {
    for (let start = 0; start < file.size; start += chunkSize) {
      const data = (await toDataUrl(file.slice(start, start + chunkSize))).replace(/^.*,/, '');
      await Filesystem.appendFile({ ...place, data });
    }
  } catch (error) {
    await Filesystem.deleteFile({ path: uri });
    throw error;
  }
  return uri;
}
