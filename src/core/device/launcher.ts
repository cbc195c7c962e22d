/** What would run in the app or read the phone's files, instead of leading out. */
const inward = /^(javascript|vbscript|data|blob|about|file|filesystem|content|intent):/i;

/** An address for another app. No dots in its scheme: that is how the app's own links begin. */
export const leadsOut = (address: string): boolean =>
  /^[a-z][a-z\d+-]*:/i.test(address) && !inward.test(address);

/** Hands an address to whatever the system opens it with: the browser, the dialler, a messenger. */
export function launch(address: string): void {
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else if (leadsOut(address)) location.href = address;
  else console.warn('An address that is not opened:', address);
}
