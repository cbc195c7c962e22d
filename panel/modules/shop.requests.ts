/*
 * Describes the shop's requests. In the general request only "categoriesWithProducts" is
 * compulsory; the other sections are returned if asked for.
 */
import * as v from 'valibot';
import {
  categorySections,
  count,
  id,
  idOrAll,
  rating,
  sortAndSearch,
  wanted,
} from './requestParts.ts';

/**
 * Whole numbers only, with no lower bound, so 0 is a valid limit.
 */
const price = v.pipe(v.number(), v.integer());

const Filter = v.strictObject({
  price: v.strictObject({ min: price, max: price }),
  sort: v.picklist(['مرتب سازی', 'bestsellers', 'popular', 'cheap', 'expensive', 'new', 'views']),
});

/**
 * Paid and free products share this shape. A request without a filter must say so with null, since
 * leaving the key out is rejected.
 */
const Products = v.strictObject({
  page: count,
  limit: count,
  catId: idOrAll,
  filter: v.nullable(Filter),
  ...sortAndSearch,
});
export type ProductQuery = v.InferOutput<typeof Products>;

/** Selects the sections of the reply. The keys must be in this order. */
export const ShopRequest = v.strictObject({
  specialProducts: v.optional(wanted),
  setting: v.optional(wanted),
  categoriesWithProducts: wanted,
  ...categorySections,
  products: v.optional(Products),
  freeProducts: v.optional(Products),
  product: v.optional(v.strictObject({ productId: id, userId: v.string() })),
  commentOfProduct: v.optional(v.strictObject({ page: count, limit: count, productId: id })),
});
export type ShopRequest = v.InferOutput<typeof ShopRequest>;

export const AddVoteRequest = v.strictObject({
  vote: v.strictObject({
    productId: id,
    vote: rating,
  }),
});
