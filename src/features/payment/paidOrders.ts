import type { ModuleType } from '@/core/api/panelUrl';
import { preferences } from '@/core/storage/preferences';
import { type PaidOrder, paidOrders } from './paymentBoxes';
import { paymentHandlers, unfinishedFlag } from './watchPayments';

/**
 * Completes a paid order and returns whether it is finished. An unfinished order is kept and offered
 * again at the next start and by `finishPaidOrders`. The return link is no proof of payment, so a
 * handler grants nothing that the panel hasn't confirmed.
 */
export type PaymentHandler = (order: unknown, factorId: string) => Promise<boolean>;

const running = new Set<string>();

export async function addPaidOrder(paid: PaidOrder): Promise<void> {
  preferences.set(unfinishedFlag, '1');
  await paidOrders.put(keyOf(paid), paid);
}

/** Offers the unfinished paid orders, of one module type or of all, to their handlers. */
export async function finishPaidOrders(moduleType?: ModuleType): Promise<void> {
  for (const paid of (await paidOrders.open()).values()) {
    if (!moduleType || paid.moduleType === moduleType) await finishPaidOrder(paid);
  }
}

export async function finishPaidOrder(paid: PaidOrder): Promise<void> {
  const key = keyOf(paid);
  if (running.has(key)) return;
  running.add(key);
  try {
    if (await runHandler(paid)) await paidOrders.delete(key);
    if ((await paidOrders.open()).size === 0) preferences.set(unfinishedFlag, '');
  } catch (error) {
    console.error("A paid order can't be completed now:", error);
  } finally {
    running.delete(key);
  }
}

async function runHandler({ moduleType, order, factorId }: PaidOrder): Promise<boolean> {
  const load = paymentHandlers[moduleType as ModuleType];
  if (!load) throw new Error(`${moduleType} has no payment handler.`);
  return (await load()).default(order, factorId);
}

const keyOf = ({ moduleType, factorId }: PaidOrder) => `${moduleType}-${factorId}`;
