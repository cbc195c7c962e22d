import { isPhone } from './isPhone';

/** Schemes that run code in the app, read the phone's files, or that no other app opens. */
const blockedSchemes =
  /^(javascript|vbscript|data|blob|about|file|filesystem|content|intent|wss?):/i;

/** Schemes that every system hands to another app, so they need no window of their own. */
const systemSchemes = /^(tel|sms|mailto):/i;

/** Whether a URL is for another app. Dotted schemes are excluded: this app's own is one. */
export const isExternalUrl = (address: string): boolean =>
  /^[a-z][a-z\d+-]*:/i.test(address) && !blockedSchemes.test(address);

/** Opens an address in the browser, the dialler or another app. It never replaces this app. */
export function launch(address: string): void {
  if (systemSchemes.test(address)) location.href = address;
  else if (isExternalUrl(address) && canOpen(address)) window.open(address, '_blank', 'noopener');
  else console.warn('Refused to open the URL:', address);
}

/** The packed app would load an address on its own host in place of itself. */
function canOpen(address: string): boolean {
  try {
    const { origin } = new URL(address, location.href);
    return !isPhone || origin !== location.origin;
  } catch {
    return false;
  }
}
