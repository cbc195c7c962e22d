import { Capacitor } from '@capacitor/core';
import { FileTransfer } from '@capacitor/file-transfer';
import { Directory, Filesystem } from '@capacitor/filesystem';
import { settings } from '@/settings';
import { preferences } from '../storage/preferences';
import type { Device, Follow } from './device';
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

  async download({ url, name, title }, follow, signal) {
    const earlier = await savedDownload(name);
    const download = await Phone.startDownload({ url, name, title, folder });
    const path = await watch(download, follow, signal).catch(async (error) => {
      await Phone.removeDownload(download);
      throw error;
    });
    preferences.set(`download_${name}`, download.id);
    if (earlier) await Phone.removeDownload(earlier);
    return path;
  },

  openFile: (path) => Phone.openFile({ path }),

  async sourceOf(path) {
    const { found } = await Phone.hasFile({ path });
    return found ? Capacitor.convertFileSrc(path) : undefined;
  },

  async upload({ url, field, file }, follow) {
    const path = await copyToCache(file);
    const progress = await FileTransfer.addListener('progress', (sent) => {
      if (sent.url === url) follow(sent.bytes, sent.contentLength);
    });
    const form = { fileKey: field, mimeType: 'application/octet-stream', connectTimeout: 10_000 };
    try {
      const reply = await FileTransfer.uploadFile({ url, path, ...form, progress: true });
      return reply.response ?? '';
    } catch (error) {
      const code = String((error as { code?: string }).code);
      throw new Fault(uploadFaults[code] ?? 'connection', code);
    } finally {
      await progress.remove();
      await Filesystem.deleteFile({ path });
    }
  },
};

/** The download that left a file of this name, if the user still has that file. */
async function savedDownload(name: string): Promise<{ id: string } | undefined> {
  const id = preferences.get(`download_${name}`);
  const state = id && (await Phone.downloadState({ id }).catch(() => undefined));
  return state && (await Phone.hasFile({ path: state.path })).found ? { id } : undefined;
}

/** Everything else that the plugin reports is a connection that broke. */
const uploadFaults: Record<string, FaultKind> = {
  'OS-PLUG-FLTR-0006': 'permission',
  'OS-PLUG-FLTR-0009': 'server',
  'OS-PLUG-FLTR-0010': 'server',
};

/** The numbers of the system's download service. */
const done = 8;
const failed = 16;
const downloadFaults: Record<number, FaultKind> = {
  // The file can't be written: so a disk shows that fills up on the way.
  1001: 'space',
  1004: 'connection',
  1006: 'space',
  1008: 'connection',
};

/** The system does the work: we look at it a few times a second. */
async function watch(
  download: { id: string },
  follow: Follow,
  signal: AbortSignal,
): Promise<string> {
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, 250));
    signal.throwIfAborted();
    const { status, reason, received, total, type, path } = await Phone.downloadState(download);
    if (status === failed) throw new Fault(downloadFaults[reason] ?? 'server', `Reason ${reason}`);
    if (received > 0 || total > 0) follow(received, total > 0 ? total : undefined);
    if (status !== done) continue;
    if (type?.startsWith('text/html')) throw new Fault('server', 'A web page came.');
    return path;
  }
}

const pieceSize = 512 * 1024;

/** The phone's services take files by path, not from the page. They get it piece by piece. */
export async function copyToCache(file: File): Promise<string> {
  const place = { path: `outgoing/${safeName(file.name)}`, directory: Directory.Cache };
  const { uri } = await Filesystem.writeFile({ ...place, data: '', recursive: true });
  for (let start = 0; start < file.size; start += pieceSize) {
    const data = (await toDataUrl(file.slice(start, start + pieceSize))).replace(/^.*,/, '');
    await Filesystem.appendFile({ ...place, data });
  }
  return uri;
}
