import type { ModuleType } from '@/core/api/panelUrl';
import { BlocSubject } from '@/core/state/subject';
import { preferences } from '@/core/storage/preferences';
import { type PaymentHandler, paymentHandlers, unfinishedFlag } from './paymentHandlers';
import { changePayments, type PaidOrder, readPayments } from './payments';

/** Passes the unfinished paid orders to their handlers. */
export async function finishPaidOrders(): Promise<void> {
  for (const paid of (await readPayments()).paid) await finishPaidOrder(paid);
}

/** The attempts to finish an order that are running in this tab, by invoice id. */
export const attempts = new BlocSubject<ReadonlyMap<string, Promise<void>>>(new Map());

/** Passes a paid order to its handler, or waits for the attempt that is already running. */
export function finishPaidOrder(paid: PaidOrder, justPaid = false): Promise<void> {
  const { factorId } = paid;
  const running = attempts.value.get(factorId);
  if (running) return running;
  const attempt = tryToFinish(paid, justPaid).finally(() => {
    attempts.add(new Map([...attempts.value].filter(([id]) => id !== factorId)));
  });
  attempts.add(new Map(attempts.value).set(factorId, attempt));
  return attempt;
}

/** Waits for an attempt of another tab first. */
function tryToFinish(paid: PaidOrder, justPaid: boolean): Promise<void> {
  return navigator.locks.request(`order ${paid.factorId}`, async () => {
    try {
      if (!justPaid && (await isFinished(paid))) return;
      if (await runHandler(paid, justPaid)) await forget(paid);
    } catch (error) {
      console.error("A paid order can't be completed now:", error);
    }
  });
}

/** An order that couldn't be stored has no invoice there, and is unfinished too. */
async function isFinished({ factorId }: PaidOrder): Promise<boolean> {
  const { invoices, paid } = await readPayments();
  return invoices.includes(factorId) && !paid.some((each) => each.factorId === factorId);
}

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
