import { BlocSubject } from '../state/subject';
import { boxes } from '../storage/records';
import { device, type ProgressListener } from './device';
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
  /** Undefined until the server reports it. */
  totalBytes?: number;
  /** The path of the saved file, once it is complete. */
  path?: string;
  /** The error message for the user. */
  message?: string;
}

export interface DownloadOptions {
  url: string;
  /** Completes `url` with secrets when the download starts. The result is neither kept nor logged. */
  fill?: (url: string) => string;
  /** The file name without its extension. Must be unique. */
  id: string;
  /** The name shown to the user. */
  title?: string;
  /** Replaces the default success message. */
  done?: string;
  /** Records the file in `boxes.downloadedFiles` under its id, so that it can be played offline. */
  reqToSaveToHive?: boolean;
  /** Saves a picture to the phone's photo album instead of its downloads. */
  toAlbum?: boolean;
}

const running = new Set<DownloadStatus>(['preparing', 'started', 'inProgress', 'saving']);

/** The download fails if the server hasn't replied this long after the request. */
const replyTimeoutMs = 10_000;
/** Once it has replied, a weak network gets longer: the phone may count the bytes in large steps. */
const stallTimeoutMs = 60_000;
const stopped = Symbol('stopped by the user');

/** One download. It continues when its page is closed. */
export class SimpleFileDownloaderController {
  readonly subject = new BlocSubject<DownloadState>({ status: 'notInitialize', receivedBytes: 0 });
  #transfer?: AbortController;

  constructor(readonly options: DownloadOptions) {}

  get isRunning(): boolean {
    return running.has(this.subject.value.status);
  }

  /** Does nothing if it is already running. Resolves when it has completed, failed or stopped. */
  async startDownload(): Promise<void> {
    if (this.isRunning) return;
    const transfer = new AbortController();
    this.#transfer = transfer;
    this.#emit('preparing');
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
    const { url, fill, id, title = id, toAlbum, reqToSaveToHive: keep = false } = this.options;
    const system = await device();
    await system.allowSaving();
    const isStalled = stallDetector();
    const onProgress: ProgressListener = (receivedBytes, totalBytes) => {
      if (isStalled(receivedBytes, totalBytes))
        transfer.abort(new Fault('connection', 'The server did not respond.'));
      this.#emit(receivedBytes ? 'inProgress' : 'started', receivedBytes, totalBytes);
    };
    // The album lists only files with a picture's extension.
    const name = fileName(id, extensionOf(url) || (toAlbum ? '.jpg' : ''));
    const request = { url: fill?.(url) ?? url, name, title, keep, toAlbum };
    return system.download(request, onProgress, transfer.signal);
  }

  async #register(filePath: string): Promise<void> {
    const { id, title = id } = this.options;
    this.subject.add({ ...this.subject.value, status: 'saving' });
    const done = { isDownloaded: true, isComplete: true, downloadTime: new Date() };
    await boxes.downloadedFiles.put(id, { fileId: title, name: id, filePath, ...done });
  }

  #end(reason: unknown): void {
    if (reason === stopped) return this.#emit('stopped');
    // Native errors may quote the URL and its secrets.
    const cause = this.options.fill ? String(reason).replace(/\S*\/\S*/g, 'ADDRESS') : reason;
    console.error('The download failed:', cause);
    const message = faultText('خطا در دانلود فایل! لطفا مجددا تلاش نمایید.', reason);
    this.subject.add({ status: 'failed', receivedBytes: 0, message });
  }

  #emit(status: DownloadStatus, receivedBytes = 0, totalBytes?: number): void {
    this.subject.add({ status, receivedBytes, totalBytes });
  }
}

/** Uses progress reports, not a timer: the phone keeps downloading while the web view is frozen. */
function stallDetector(): (receivedBytes: number, totalBytes?: number) => boolean {
  let last = { receivedBytes: -1, at: 0 };
  return (receivedBytes, totalBytes) => {
    if (receivedBytes !== last.receivedBytes) last = { receivedBytes, at: Date.now() };
    const hasReplied = receivedBytes > 0 || totalBytes !== undefined;
    return Date.now() - last.at > (hasReplied ? stallTimeoutMs : replyTimeoutMs);
  };
}

const downloads = new Map<string, SimpleFileDownloaderController>();

/** Returns the file's one controller, so that a reopened page shows the running download. */
export function downloadOf(options: DownloadOptions): SimpleFileDownloaderController {
  const name = `${options.id} ${options.url}`;
  const known = downloads.get(name);
  if (known) return known;
  const created = new SimpleFileDownloaderController(options);
  downloads.set(name, created);
  return created;
}
