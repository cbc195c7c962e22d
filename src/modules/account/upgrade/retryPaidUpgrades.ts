import { accountModule } from '@/core/session/accountModule';
import { withUser } from '@/core/session/user';
import { finishPaidOrder } from '@/features/payment/paidOrders';
import { readUnconfirmed } from './unconfirmed';

/** Asks the panel again about each of the current user's upgrades that are paid but unconfirmed. */
export async function retryPaidUpgrades(): Promise<void> {
  const order = await withUser(({ userId }) => userId);
  const invoices = await readUnconfirmed();
  const { type: moduleType } = accountModule;
  await Promise.all(invoices.map((factorId) => finishPaidOrder({ moduleType, order, factorId })));
}
