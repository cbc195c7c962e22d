/** Schemes that run code in the app, read the phone's files, or that no other app opens. */
const inward = /^(javascript|vbscript|data|blob|about|file|filesystem|content|intent|wss?):/i;

/** Schemes that every system hands to another app, so they need no window of their own. */
const handedOver = /^(tel|sms|mailto):/i;

/** Whether an address is for another app. A scheme with dots is not: the app's own has them. */
export const leadsOut = (address: string): boolean =>
  /^[a-z][a-z\d+-]*:/i.test(address) && !inward.test(address);

/** Opens an address in the browser, the dialler or another app. It never replaces this app. */
export function launch(address: string): void {
  if (handedOver.test(address)) location.href = address;
  else if (leadsOut(address) && isForeign(address)) window.open(address, '_blank', 'noopener');
  else console.warn('An address that is not opened:', address);
}

/** The packed app would load an address on its own host in place of itself. */
function isForeign(address: string): boolean {
  try {
    return new URL(address, location.href).origin !== location.origin;
  } catch {
    return false;
  }
}
