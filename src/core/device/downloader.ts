import { BlocSubject } from '../state/subject';
import { boxes } from '../storage/records';
import { device, type Follow } from './device';
import { Fault, faultText } from './fault';
import { extensionOf, fileName } from './fileName';

export type DownloadStatus =
  | 'notInitialize'
  | 'preparing'
  | 'started'
  | 'inProgress'
  | 'stopped'
  | 'saving'
  | 'compeleted'
  | 'failed';

export interface DownloadState {
  status: DownloadStatus;
  receivedBytes: number;
  /** Missing while the server has not told it. */
  totalBytes?: number;
  /** The saved file, once it is complete. */
  path?: string;
  /** Why it failed, for the user. */
  message?: string;
}

export interface DownloadOptions {
  url: string;
  /** Completes `url` with secrets when the download starts. The result is neither kept nor logged. */
  fill?: (url: string) => string;
  /** The file's name without its extension; different for each file. */
  id: string;
  /** What the user knows it by. */
  title?: string;
  /** What the user reads when it is complete, if not the usual. */
  done?: string;
  /** The app wants to find the file again: it is registered under its id. */
  reqToSaveToHive?: boolean;
}

const running = new Set<DownloadStatus>(['preparing', 'started', 'inProgress', 'saving']);

/** A server that says nothing for this long is given up on. */
const patience = 10_000;
/** Once the file is coming, a weak network gets longer to recover. */
const patienceMidway = 60_000;
const stopped = Symbol('stopped by the user');

/** One file on its way to the device. It goes on while no page shows it. */
export class SimpleFileDownloaderController {
  readonly subject = new BlocSubject<DownloadState>({ status: 'notInitialize', receivedBytes: 0 });
  #transfer?: AbortController;

  constructor(readonly options: DownloadOptions) {}

  get isRunning(): boolean {
    return running.has(this.subject.value.status);
  }

  /** Does nothing while the file is already on its way. Completes when it has ended, however. */
  async startDownload(): Promise<void> {
    if (this.isRunning) return;
    const transfer = new AbortController();
    this.#transfer = transfer;
    this.#show('preparing');
    try {
      const path = await this.#download(transfer);
      if (this.options.reqToSaveToHive) await this.#register(path);
      this.subject.add({ ...this.subject.value, status: 'compeleted', path });
    } catch (error) {
      this.#end(transfer.signal.aborted ? transfer.signal.reason : error);
    }
  }

  stopDownload = (): void => this.#transfer?.abort(stopped);

  async #download(transfer: AbortController): Promise<string> {
    const { url, fill, id, title = id, reqToSaveToHive: keep = false } = this.options;
    const system = await device();
    await system.allowSaving();
    const silent = () => transfer.abort(new Fault('connection', 'The server does not answer.'));
    const timer = setTimeout(silent, patience);
    const standsStill = watchStandstill();
    const follow: Follow = (receivedBytes, totalBytes) => {
      clearTimeout(timer);
      if (standsStill(receivedBytes)) silent();
      this.#show(receivedBytes ? 'inProgress' : 'started', receivedBytes, totalBytes);
    };
    const name = fileName(id, extensionOf(url));
    return system
      .download({ url: fill?.(url) ?? url, name, title, keep }, follow, transfer.signal)
      .finally(() => clearTimeout(timer));
  }

  async #register(filePath: string): Promise<void> {
    const { id, title = id } = this.options;
    this.subject.add({ ...this.subject.value, status: 'saving' });
    const done = { isDownloaded: true, isComplete: true, downloadTime: new Date() };
    await boxes.downloadedFiles.put(id, { fileId: title, name: id, filePath, ...done });
  }

  #end(reason: unknown): void {
    if (reason === stopped) return this.#show('stopped');
    // The system's errors may quote the address.
    const cause = this.options.fill ? String(reason).replace(/\S*\/\S*/g, 'ADDRESS') : reason;
    console.error('The download failed:', cause);
    const message = faultText('خطا در دانلود فایل! لطفا مجددا تلاش نمایید.', reason);
    this.subject.add({ status: 'failed', receivedBytes: 0, message });
  }

  #show(status: DownloadStatus, receivedBytes = 0, totalBytes?: number): void {
    this.subject.add({ status, receivedBytes, totalBytes });
  }
}

/** Judges by fresh reports, not by a timer: the phone downloads on while the page is frozen. */
function watchStandstill(): (receivedBytes: number) => boolean {
  let last = { receivedBytes: -1, at: 0 };
  return (receivedBytes) => {
    if (receivedBytes !== last.receivedBytes) last = { receivedBytes, at: Date.now() };
    return Date.now() - last.at > patienceMidway;
  };
}

const downloads = new Map<string, SimpleFileDownloaderController>();

/** The one download of a file: a page that is opened again finds it where it stands. */
export function downloadOf(options: DownloadOptions): SimpleFileDownloaderController {
  const name = `${options.id} ${options.url}`;
  const known = downloads.get(name);
  if (known) return known;
  const made = new SimpleFileDownloaderController(options);
  downloads.set(name, made);
  return made;
}
