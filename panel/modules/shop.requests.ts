import * as v from 'valibot';

const id = v.pipe(v.string(), v.regex(/^[0-9a-f]{24}$/, 'an id has 24 hexadecimal digits'));
const idOrAll = v.union([v.literal(''), id]);
const wanted = v.strictObject({});
const price = v.pipe(v.number(), v.integer());
const count = v.pipe(v.number(), v.integer(), v.minValue(1));

const Filter = v.strictObject({
  price: v.strictObject({ min: price, max: price }),
  sort: v.picklist(['مرتب سازی', 'bestsellers', 'popular', 'cheap', 'expensive', 'new', 'views']),
});

const Products = v.strictObject({
  page: count,
  limit: count,
  catId: idOrAll,
  filter: v.nullable(Filter),
  sort: v.strictObject({ date: v.literal(-1) }),
  search: v.nullable(v.pipe(v.string(), v.nonEmpty('null when there is no search text'))),
});
export type ProductQuery = v.InferOutput<typeof Products>;

/** Names the sections that the reply is to hold; the keys go in this order. */
export const ShopRequest = v.strictObject({
  specialProducts: v.optional(wanted),
  setting: v.optional(wanted),
  categoriesWithProducts: wanted,
  categories: v.optional(v.strictObject({ parentCatId: idOrAll })),
  oneCategory: v.optional(v.strictObject({ catId: id })),
  products: v.optional(Products),
  freeProducts: v.optional(Products),
  product: v.optional(v.strictObject({ productId: id, userId: v.string() })),
  commentOfProduct: v.optional(v.strictObject({ page: count, limit: count, productId: id })),
});
export type ShopRequest = v.InferOutput<typeof ShopRequest>;

export const AddVoteRequest = v.strictObject({
  vote: v.strictObject({
    productId: id,
    vote: v.pipe(v.string(), v.regex(/^(0\.5|[1-4]\.[05]|5\.0)$/, 'a rating such as "4.0"')),
  }),
});
