import { showSnackBar } from '@/components/status/showSnackBar';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { preferences } from '@/core/storage/preferences';
import { finishPaidOrder, loadHandler } from './paidOrders';
import { unfinishedFlag } from './paymentHandlers';
import { changePayments, type PaidOrder, type Payments, readPayments } from './payments';

/**
 * Handles the bank's return link. The status is between the first "=" and the first "&", the
 * invoice id after the last "=". Without a payment the link is ignored. `onStored` is called once
 * the link is no longer needed.
 */
export async function purchaseBackLink(link: string, onStored = () => {}): Promise<void> {
  console.info('the link is ', link);
  const start = link.indexOf('=') + 1;
  const end = link.indexOf('&');
  const status = end < start ? undefined : link.slice(start, end);
  if (status === 'success') return onSuccess(link.slice(link.lastIndexOf('=') + 1), onStored);
  onStored();
  if (status !== undefined) await onFailure(persianReason(status));
}

/** Letters and punctuation, but no digits. */
const persianWords = /^(?:(?!\p{N})[\p{Script=Arabic}\s\u200c.،؛!؟])+$/u;

/**
 * Returns the bank's reason if it is in Persian; others are codes, such as "NOK". Anybody can forge the
 * link, so a text that could hold a phone number or a URL isn't shown either.
 */
function persianReason(status: string): string | undefined {
  const text = new URLSearchParams(`reason=${status}`).get('reason')?.trim() ?? '';
  return persianWords.test(text) ? text : undefined;
}

async function onSuccess(factorId: string, onStored: () => void): Promise<void> {
  const payment = await readPayments().then(latestOf, () => undefined);
  // If this fails, the link is still there for another try.
  if (payment) await loadHandler(payment);
  const paid = await storePaidOrder(factorId, onStored);
  if (!paid) return;
  console.info('factorId: ', factorId);
  preferences.set(unfinishedFlag, '1');
  await finishPaidOrder(paid, true);
}

/** Returns the order to complete, even if it can't be stored. An invoice id counts only once. */
async function storePaidOrder(factorId: string, onStored: () => void) {
  let paid: PaidOrder | undefined;
  try {
    await changePayments((stored) => {
      const latest = latestOf(stored);
      if (!latest || stored.invoices.includes(factorId)) return stored;
      paid = { moduleType: latest.moduleType, order: latest.order, factorId };
      const invoices = [...stored.invoices, factorId];
      return { latestPaid: latest, paid: [...stored.paid, paid], invoices };
    });
    onStored();
  } catch (error) {
    console.error("The outcome of a payment can't be stored:", error);
  }
  return paid;
}

const latestOf = ({ pending, latestPaid }: Payments) => pending ?? latestPaid;

/** The payment stays pending: the bank may let the user try again. */
async function onFailure(reason?: string): Promise<void> {
  const { pending } = await readPayments();
  if (!pending) return;
  const { route, failureText } = pending;
  const isOpen = pageStack.entries.some((entry) => entry.route === route);
  if (route && !isOpen) void KivRouter.link({ prefix: '' }, route);
  showSnackBar(reason ?? failureText, { duration: 8000 });
}
