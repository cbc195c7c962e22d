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
  else if (isExternalUrl(address) && isCrossOrigin(address))
    window.open(address, '_blank', 'noopener');
  else console.warn('Refused to open the URL:', address);
}

/** The packed app would navigate to a same-origin URL and so replace itself. */
function isCrossOrigin(address: string): boolean {
  try {
    return new URL(address, location.href).origin !== location.origin;
  } catch {
    return false;
  }
}
