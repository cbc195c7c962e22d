import type { ModuleType } from '@/core/api/panelUrl';
import { preferences } from '@/core/storage/preferences';
import { type PaymentHandler, paymentHandlers, unfinishedFlag } from './paymentHandlers';
import { changePayments, type PaidOrder, readPayments } from './payments';

/** Passes the unfinished paid orders, of one module type or of all, to their handlers. */
export async function finishPaidOrders(moduleType?: ModuleType): Promise<void> {
  for (const paid of (await readPayments()).paid) {
    if (!moduleType || paid.moduleType === moduleType) await finishPaidOrder(paid);
  }
}

/** Does nothing if the order's handler is already running, in this tab or another. */
export function finishPaidOrder(paid: PaidOrder, justPaid = false): Promise<void> {
  const name = `order ${paid.factorId}`;
  return navigator.locks.request(name, { ifAvailable: true }, async (lock) => {
    if (!lock) return;
    try {
      // Another tab may have finished it since the orders were read.
      if (!justPaid && !(await isUnfinished(paid))) return;
      if (await runHandler(paid, justPaid)) await forget(paid);
    } catch (error) {
      console.error("A paid order can't be completed now:", error);
    }
  });
}

const isUnfinished = async ({ factorId }: PaidOrder): Promise<boolean> =>
  (await readPayments()).paid.some((each) => each.factorId === factorId);

async function runHandler(paid: PaidOrder, justPaid: boolean): Promise<boolean> {
  const handle = await loadHandler(paid);
  return handle(paid.order, paid.factorId, justPaid);
}

export async function loadHandler({ moduleType }: { moduleType: string }): Promise<PaymentHandler> {
  const load = paymentHandlers[moduleType as ModuleType];
  if (!load) throw new Error(`${moduleType} has no payment handler.`);
  return (await load()).default;
}

async function forget({ factorId }: PaidOrder): Promise<void> {
  await changePayments(({ paid, ...others }) => {
    const left = paid.filter((each) => each.factorId !== factorId);
    if (left.length === 0) preferences.remove(unfinishedFlag);
    return { ...others, paid: left };
  });
}
