/** What the app asks of the system below it: a phone, or a browser that does what it can. */
export interface Device {
  /** The same at each launch, for the panel to know the device by. */
  id(): Promise<string>;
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
