/** Who waits for the outcome of a payment that goes on in the browser. */
export interface BrowserPayment {
  onPaymentSuccess(value: string): void;
  onPaymentFailure(status: string): void;
}

/** The last payment that was started: a page puts itself here before it opens the browser. */
export const paymentInProgress: { current?: BrowserPayment } = {};

/**
 * The payment page sends the user back with a link. Between its first "=" and its first "&" stands
 * the outcome, after its last "=" what a success brings.
 */
export function purchaseBackLink(link: string): void {
  console.info('the link is ', link);
  const start = link.indexOf('=') + 1;
  const end = link.indexOf('&');
  const { current } = paymentInProgress;
  if (end < start || !current) return;
  const status = link.slice(start, end);
  if (status === 'success') current.onPaymentSuccess(link.slice(link.lastIndexOf('=') + 1));
  else current.onPaymentFailure(status);
}
