import { preferences } from '@/core/storage/preferences';
import { type PaymentHandlers, paymentHandlers, unfinishedFlag } from './paymentHandlers';

// This file is part of the start script. The rest of the feature loads only when it has work.

/** Handles a link that leads into the app. */
export const onIncomingLink = (link: string): Promise<void> =>
  import('./paymentReturn').then(({ purchaseBackLink }) => purchaseBackLink(link));

/** For start-up: handles a return from the bank, and paid orders left from an earlier launch. */
export async function watchPayments(handlers: PaymentHandlers): Promise<void> {
  Object.assign(paymentHandlers, handlers);
  const { search, pathname, hash } = location;
  const hasEarlierOrders = preferences.get(unfinishedFlag);
  // The link goes first: it is lost if the app closes while an earlier order waits for the panel.
  if (search) {
    history.replaceState(history.state, '', pathname + hash);
    await onIncomingLink(search);
  }
  if (hasEarlierOrders) await (await import('./paidOrders')).finishPaidOrders();
}
