import { accountModule } from '@/core/session/accountModule';
import { finishPaidOrders } from '@/features/payment/paidOrders';

/** Asks the panel again about the current user's upgrades that are paid but unconfirmed. */
export function retryPaidUpgrades(): Promise<void> {
  // A store that can't be opened has logged why, and holds nothing that could be retried.
  return finishPaidOrders(accountModule.type).catch(() => {});
}
