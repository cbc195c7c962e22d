/*
 * Describes the requests for checking a cart, paying and listing past orders. The cart shapes are
 * built for the kind of shop, because goods carry a chosen property and delivery charges while
 * videos do not.
 */
import * as v from 'valibot';
import { payFields } from '../bank.ts';
import { questions } from '../content/accounts.ts';
import { count, id } from './requestParts.ts';

const text = v.string();
/**
 * Rejects a sign, a decimal point and empty text, but lets "0" through; takeOrder turns that down.
 */
const digits = v.pipe(text, v.digits());
const empty = v.literal('');
const known = v.nullable(text);

/** The keys of a buyer, followed by "userId", which is empty for a guest. */
const buyerWith = (keys: string[]) =>
  v.strictObject({ ...v.entriesFromList(keys, known), userId: v.union([empty, id]) });

const recipient = ['fullname', 'mobile', 'email', 'address', 'postalCode', 'description'];
/**
 * The labels themselves are the keys of this form, so rewording a question also changes which
 * payment requests are accepted.
 */
const accountForm = ['نام و نام خانوادگی', ...questions.map(({ label }) => label)];

/** The requests that differ by what a shop sells. */
export function cartRequests(sells: 'goods' | 'videos') {
  const video = v.strictObject({ id, purchase_number: digits });
  const goods = v.strictObject({ ...video.entries, propertyOfProduct: text });
  const products = v.pipe(v.array(sells === 'goods' ? goods : video), v.nonEmpty());
  // For videos both charges must be empty text, which takeOrder converts to 0.
  const charge = sells === 'goods' ? digits : empty;
  const requirements = { products, discount_code: text, postage: charge, tax: charge };
  return {
    CheckRequest: v.strictObject({ cart: v.strictObject({ products, discount_code: text }) }),
    PayQuery: v.strictObject({
      paymentRequirements: payFields.json(v.strictObject(requirements)),
      gateway: payFields.gateway,
      user: payFields.json(v.union([buyerWith(recipient), buyerWith(accountForm)])),
      amount: payFields.amount,
      orderId: empty,
      token: empty,
      sku: empty,
    }),
  };
}

export const ListRequest = v.strictObject({
  user: v.strictObject({ userId: id, page: count, limit: v.literal(20) }),
});

export const FactorRequest = v.strictObject({
  factor: v.strictObject({ userId: id, factorId: text }),
});
