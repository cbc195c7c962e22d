import { isPhone } from './isPhone';

/** `total` is undefined while the size is unknown. */
export type ProgressListener = (done: number, total?: number) => void;

export interface DownloadRequest {
  url: string;
  /** The file name, sanitised with `fileName`. */
  name: string;
  /** Shown in the phone's download notification. */
  title: string;
  /** Keeps a copy that the app can play later. */
  keep: boolean;
  /** Saves to the phone's photo album instead of its downloads. */
  toAlbum?: boolean;
}

export interface UploadRequest {
  url: string;
  /** The name of the multipart field. */
  field: string;
  file: File;
}

export interface ShareContent {
  text: string;
  title?: string;
  picture?: File;
}

/** "copied": there is no share sheet, so the text was copied to the clipboard. */
export type ShareOutcome = 'shared' | 'copied' | 'failed';

/**
 * The platform services, implemented for the phone and the browser. Known failures throw a `Fault`.
 */
export interface Device {
  /** Identifies the device to the panel. Stable across launches. */
  id(): Promise<string>;
  /** Requests the storage permission where the system requires it. */
  allowSaving(): Promise<void>;
  /**
   * Saves a file to the user's downloads and returns its path. A failed download leaves nothing
   * behind, and an existing file of that name is replaced only on completion. `onProgress` is
   * called from the request on, which the phone may queue first, and also while the transfer stalls.
   * A phone's download that outlived the app is taken over, not started again.
   */
  download(
    request: DownloadRequest,
    onProgress: ProgressListener,
    signal: AbortSignal,
  ): Promise<string>;
  /** Opens a saved file in the system's default app. */
  openFile(path: string): Promise<void>;
  /** Returns a playable URL for a saved file, or undefined if the file is gone. */
  sourceOf(path: string): Promise<string | undefined>;
  /** Posts a file as multipart form data and returns the body of a successful reply. */
  upload(request: UploadRequest, onProgress: ProgressListener): Promise<string>;
  share(shared: ShareContent): Promise<ShareOutcome>;
  /**
   * Opens the bank's page: in the phone's browser, or in the web app's own tab. A returned promise
   * is pending while the app is still on screen, waiting for the bank, which no longer opens once
   * `visit` has ended.
   */
  openPaymentPage(url: string, visit: AbortSignal): void | Promise<void>;
  /** Sets the home and lock screen wallpaper. Returns false where that isn't supported. */
  setWallpaper(url: string): Promise<boolean>;
}

/** Loads the implementation for this platform on first use. */
export async function device(): Promise<Device> {
  return isPhone ? (await import('./phone')).phone : (await import('./browser')).browser;
}

/** Returns an empty string if the id isn't available. */
export async function deviceId(): Promise<string> {
  try {
    return await (await device()).id();
  } catch (error) {
    console.warn('The device id is unavailable:', error);
    return '';
  }
}

/** Listens for the phone's back button and for deep links. Called once at start-up. */
export async function startDevice(onLink: (link: string) => void): Promise<void> {
  if (isPhone) (await import('./phoneEvents')).listenToPhone(onLink);
}
