import type { ModuleType } from '@/core/api/panelUrl';

/**
 * Completes a paid order and returns whether it is finished. An unfinished order is kept and offered
 * again at the next start and by `finishPaidOrder`. The return link is no proof of payment, so a
 * handler grants nothing that the panel hasn't confirmed. `justPaid` is true for the first attempt,
 * when the user has just come back from the bank.
 */
export type PaymentHandler = (
  order: unknown,
  factorId: string,
  justPaid: boolean,
) => Promise<boolean>;

export type PaymentHandlers = {
  [Type in ModuleType]?: () => Promise<{ default: PaymentHandler }>;
};

/** Filled at start-up. */
export const paymentHandlers: PaymentHandlers = {};

/**
 * A preference that is set while a paid order is unfinished, so that start-up needn't open the
 * database to find out.
 */
export const unfinishedFlag = 'unfinished_payment';
