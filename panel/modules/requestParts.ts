/** What the requests of several module types have in common. */
import * as v from 'valibot';

export const id = v.pipe(v.string(), v.regex(/^[0-9a-f]{24}$/, 'an id has 24 hexadecimal digits'));
export const idOrAll = v.union([v.literal(''), id]);
export const wanted = v.strictObject({});
export const count = v.pipe(v.number(), v.integer(), v.minValue(1));
export const rating = v.pipe(
  v.string(),
  v.regex(/^(0\.5|[1-4]\.[05]|5\.0)$/, 'a rating such as "4.0"'),
);

export const categorySections = {
  categories: v.optional(v.strictObject({ parentCatId: idOrAll })),
  oneCategory: v.optional(v.strictObject({ catId: id })),
};

/** The last keys of a list's section. */
export const sortAndSearch = {
  sort: v.strictObject({ date: v.literal(-1) }),
  search: v.nullable(v.pipe(v.string(), v.nonEmpty('null when there is no search text'))),
};

/** Returns the requested page of a list. */
export function page<Item>(all: Item[], { page, limit }: { page: number; limit: number }): Item[] {
  return all.slice((page - 1) * limit, page * limit);
}
