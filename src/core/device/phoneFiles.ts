import { Capacitor } from '@capacitor/core';
import { FileTransfer } from '@capacitor/file-transfer';
import { Directory, Filesystem } from '@capacitor/filesystem';
import { settings } from '@/settings';
import type { Device, Follow } from './device';
import { Fault, type FaultKind } from './fault';
import { fileName } from './fileName';
import { Phone } from './phonePlugin';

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
    const download = await Phone.startDownload({ url, name, title, folder });
    try {
      return await watch(download, follow, signal);
    } catch (error) {
      await Phone.removeDownload(download);
      throw error;
    }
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
    const form = { fileKey: field, mimeType: 'application/octet-stream' };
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
  const place = { path: `outgoing/${fileName(file.name)}`, directory: Directory.Cache };
  const { uri } = await Filesystem.writeFile({ ...place, data: '', recursive: true });
  for (let start = 0; start < file.size; start += pieceSize) {
    const data = await toBase64(file.slice(start, start + pieceSize));
    await Filesystem.appendFile({ ...place, data });
  }
  return uri;
}

function toBase64(piece: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(piece);
  });
}
