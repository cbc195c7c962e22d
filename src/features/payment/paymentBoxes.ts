import * as v from 'valibot';
import { Box } from '@/core/storage/box';

const PendingPayment = v.object({
  moduleType: v.string(),
  /** Whatever the paying module needs to complete the order. */
  order: v.unknown(),
  /** The page that started the payment: a failure leads back to it. */
  route: v.optional(v.string()),
  failureText: v.string(),
});
export type PendingPayment = v.InferOutput<typeof PendingPayment>;

const PaidOrder = v.object({ moduleType: v.string(), order: v.unknown(), factorId: v.string() });
export type PaidOrder = v.InferOutput<typeof PaidOrder>;

/** Holds one record, under `pendingKey`: the payment for which the bank was opened last. */
export const pendingPayment = new Box('pendingPayment', PendingPayment);
export const pendingKey = 'payment';

/** The orders that the bank reported as paid and that their module hasn't finished yet. */
export const paidOrders = new Box('paidOrders', PaidOrder);
