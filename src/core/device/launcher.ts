/** Hands an address to whatever the system opens it with: the browser, the dialler, the mail app. */
export function launch(address: string): void {
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else if (/^(tel|sms|mailto):/i.test(address)) location.href = address;
  else console.warn('An address that is not opened:', address);
}
