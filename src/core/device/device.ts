/** Follows a transfer: the bytes so far, and all there are, if that is known. */
export type Follow = (done: number, total?: number) => void;

export interface DownloadOrder {
  url: string;
  /** The name of the file, as `fileName` makes it. */
  name: string;
  /** What the phone calls it while it is on its way. */
  title: string;
  /** The app will want to play it later. */
  keep: boolean;
}

export interface UploadOrder {
  url: string;
  /** The name of the form's field. */
  field: string;
  file: File;
}

export interface Shared {
  text: string;
  title?: string;
  picture?: File;
}

/** "copied": this system has no share sheet, the text waits in the clipboard. */
export type ShareOutcome = 'shared' | 'copied' | 'failed';

/**
 * What the app asks of the system below it: a phone, or a browser that does what it can.
 * What can't be done is a `Fault`.
 */
export interface Device {
  /** The same at each launch, for the panel to know the device by. */
  id(): Promise<string>;
  /** Asks the user, where the system wants that, before files are saved. */
  allowSaving(): Promise<void>;
  /**
   * Saves a file where the user finds it; gives its path. Nothing stays of a broken download, and an
   * earlier file of that name stays until this one is complete. `follow` hears of a standstill too.
   */
  download(order: DownloadOrder, follow: Follow, signal: AbortSignal): Promise<string>;
  /** Shows a saved file in the app that the system has for it. */
  openFile(path: string): Promise<void>;
  /** The address at which a player finds a saved file; nothing if the file is gone. */
  sourceOf(path: string): Promise<string | undefined>;
  /** Sends a file as a form; gives the text of the panel's reply to a success. */
  upload(order: UploadOrder, follow: Follow): Promise<string>;
  share(shared: Shared): Promise<ShareOutcome>;
  /** Opens the bank: beside the packed app, or in the web app's own tab. */
  openPaymentPage(url: string): void;
  savePicture(url: string): Promise<void>;
  /** For the home screen and the lock screen. Tells whether the system can do that at all. */
  setWallpaper(url: string): Promise<boolean>;
}

/** The packed app finds the phone's bridge already in place. */
const { Capacitor } = globalThis as { Capacitor?: { isNativePlatform(): boolean } };
const isPhone = Capacitor?.isNativePlatform() ?? false;

/** Loaded when it is first needed, and only the side that counts here. */
export async function device(): Promise<Device> {
  return isPhone ? (await import('./phone')).phone : (await import('./browser')).browser;
}

/** Empty when the system doesn't tell. */
export async function deviceId(): Promise<string> {
  try {
    return await (await device()).id();
  } catch (error) {
    console.warn('The system gives no device id:', error);
    return '';
  }
}

/** For start-up: the phone's back button and the links that lead into the app. */
export async function startDevice(onLink: (link: string) => void): Promise<void> {
  if (isPhone) (await import('./phoneEvents')).listenToPhone(onLink);
}
