import * as v from 'valibot';

// The panel omits unknown values or sends null for them. Both are read as the empty value.
export const text = v.nullish(v.string(), '');
export const count = v.nullish(v.pipe(v.number(), v.integer()), 0);
export const flag = v.nullish(v.boolean(), false);

const sentLengths = new WeakMap<object, number>();

/** A list, without its null entries. */
export const list = <Item>(item: v.GenericSchema<unknown, Item>) =>
  v.pipe(
    v.nullish(v.array(v.nullable(item)), []),
    v.transform((sent) => {
      const items = sent.filter((entry) => entry !== null) as Item[];
      sentLengths.set(items, sent.length);
      return items;
    }),
  );

/** The length of a list as the panel sent it, with the null entries. */
export const sentLength = (items: unknown[]): number => sentLengths.get(items) ?? items.length;

/** A text of which the panel's editors can make a number, such as a size. */
export const anyText = v.pipe(
  v.unknown(),
  v.transform((value) => String(value ?? '')),
);

export const texts = list(anyText);
