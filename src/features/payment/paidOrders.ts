import type { ModuleType } from '@/core/api/panelUrl';
import { preferences } from '@/core/storage/preferences';
import { type PaidOrder, paidOrders } from './paymentBoxes';
import { paymentHandlers, unfinishedFlag } from './paymentHandlers';

const running = new Set<string>();

export async function addPaidOrder(paid: PaidOrder): Promise<void> {
  preferences.set(unfinishedFlag, '1');
  await paidOrders.put(keyOf(paid), paid);
}

/** Passes the unfinished paid orders, of one module type or of all, to their handlers. */
export async function finishPaidOrders(moduleType?: ModuleType): Promise<void> {
  for (const paid of (await paidOrders.open()).values()) {
    if (!moduleType || paid.moduleType === moduleType) await finishPaidOrder(paid);
  }
}

export async function finishPaidOrder(paid: PaidOrder, justPaid = false): Promise<void> {
  const key = keyOf(paid);
  if (running.has(key)) return;
  running.add(key);
  try {
    if (await runHandler(paid, justPaid)) await paidOrders.delete(key);
    if ((await paidOrders.open()).size === 0) preferences.remove(unfinishedFlag);
  } catch (error) {
    console.error("A paid order can't be completed now:", error);
  } finally {
    running.delete(key);
  }
}

async function runHandler({ moduleType, order, factorId }: PaidOrder, justPaid: boolean) {
  const load = paymentHandlers[moduleType as ModuleType];
  if (!load) throw new Error(`${moduleType} has no payment handler.`);
  return (await load()).default(order, factorId, justPaid);
}

const keyOf = ({ moduleType, factorId }: PaidOrder) => `${moduleType}-${factorId}`;
