import * as v from 'valibot';
import { Box, useBox } from '@/core/storage/box';

const Payment = v.object({
  moduleType: v.string(),
  /** Whatever the paying module needs to complete the order. */
  order: v.unknown(),
  /** The page that started the payment: a failure leads back to it. */
  route: v.optional(v.string()),
  failureText: v.string(),
});

const PaidOrder = v.object({ moduleType: v.string(), order: v.unknown(), factorId: v.string() });
export type PaidOrder = v.InferOutput<typeof PaidOrder>;

const Payments = v.object({
  /** The payment for which the bank was opened last. */
  pending: v.optional(Payment),
  /** The payment completed last. The user may have paid on another tab's bank page as well. */
  latestPaid: v.optional(Payment),
  /** The orders that the bank reported as paid and that their module hasn't finished yet. */
  paid: v.array(PaidOrder),
  /** The ids of all paid invoices. A return link can arrive again, but completes one order only. */
  invoices: v.array(v.string()),
});
export type Payments = v.InferOutput<typeof Payments>;

/** One record, so that each step of a payment is one write. */
export const paymentBox = new Box('payments', Payments);
const key = 'payments';
const none: Payments = { paid: [], invoices: [] };

export const readPayments = async (): Promise<Payments> => (await paymentBox.get(key)) ?? none;

export async function changePayments(make: (stored: Payments) => Payments): Promise<void> {
  await paymentBox.change(key, (stored = none) => make(stored));
}

/** Re-renders on each change, also by another tab. */
export const usePayments = (): Payments => useBox(paymentBox).records.get(key) ?? none;
