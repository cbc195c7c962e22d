import { showSnackBar } from '@/components/status/showSnackBar';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { addPaidOrder, finishPaidOrder } from './paidOrders';
import { type PendingPayment, pendingKey, pendingPayment } from './paymentBoxes';

/**
 * Handles the bank's return link. The status is between the first "=" and the first "&", the
 * invoice id after the last "=". The link is ignored unless a payment is pending.
 */
export async function purchaseBackLink(link: string): Promise<void> {
  console.info('the link is ', link);
  const start = link.indexOf('=') + 1;
  const end = link.indexOf('&');
  if (end < start) return;
  if (link.slice(start, end) === 'success') await onSuccess(link.slice(link.lastIndexOf('=') + 1));
  else await onFailure();
}

async function onSuccess(factorId: string): Promise<void> {
  const pending = await takePendingPayment();
  if (!pending) return;
  console.info('factorId: ', factorId);
  const paid = { moduleType: pending.moduleType, order: pending.order, factorId };
  await addPaidOrder(paid);
  await finishPaidOrder(paid, true);
}

/** Reads and deletes in one step, so that of two links in a row only the first finds the payment. */
async function takePendingPayment(): Promise<PendingPayment | undefined> {
  let taken: PendingPayment | undefined;
  await pendingPayment.change(pendingKey, (stored) => {
    taken = stored;
    return undefined;
  });
  return taken;
}

/** The payment stays pending: the bank may let the user try again. */
async function onFailure(): Promise<void> {
  const pending = await pendingPayment.get(pendingKey);
  if (!pending) return;
  const { route, failureText } = pending;
  const isOpen = pageStack.entries.some((entry) => entry.route === route);
  if (route && !isOpen) void KivRouter.link({ prefix: '' }, route);
  showSnackBar(failureText, { duration: 8000 });
}
