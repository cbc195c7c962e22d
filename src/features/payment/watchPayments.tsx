import type { ReactNode } from 'react';
import { LazyValue } from '@/core/page/lazyValue';
import { pageStack } from '@/core/router/kivRouter';
import { preferences } from '@/core/storage/preferences';
import { type PaymentHandlers, paymentHandlers, unfinishedFlag } from './paymentHandlers';
import { returnLink } from './returnLink';

// This file is part of the start script. The rest of the feature loads only when it has work.

/** Handles a link that leads into the app. */
export async function onIncomingLink(link: string, onStored?: () => void): Promise<void> {
  const { purchaseBackLink } = await import('./paymentReturn');
  await purchaseBackLink(link, onStored);
}

/** Handles the return from the bank that has started the web app. */
const paymentReturn = new LazyValue(async () => {
  const link = returnLink();
  if (!link) return;
  const { top } = pageStack;
  // Until its outcome is stored the link stays in the URL, where a reload finds it again.
  const handled = onIncomingLink(link, removeQuery);
  // An upgrade is still being confirmed when its page opens, and the user may go back from there.
  await Promise.race([handled, pageStack.subject.until(() => pageStack.top !== top)]);
});

const removeQuery = () =>
  history.replaceState(history.state, '', location.pathname + location.hash);

/** Holds back the first page, so that a user who returns from the bank sees the outcome instead. */
export function AfterPayment({ children }: { children: ReactNode }): ReactNode {
  paymentReturn.read();
  return children;
}

/** For start-up: handles a return from the bank, and paid orders left from an earlier launch. */
export async function watchPayments(handlers: PaymentHandlers): Promise<void> {
  Object.assign(paymentHandlers, handlers);
  const hasEarlierOrders = preferences.get(unfinishedFlag);
  // `AfterPayment` reports a failure and offers another try.
  await paymentReturn.load().catch(() => {});
  if (hasEarlierOrders) await (await import('./paidOrders')).finishPaidOrders();
}
