import { Refusal } from '../refusal.ts';

const kinds = { post: 'a', category: 'c', comment: 'e' } as const;

/** 24 hexadecimal digits that a reader can make sense of: the kind, the blog's number, its own. */
export const idOf = (kind: keyof typeof kinds, blog: number, number: number): string =>
  `${kinds[kind]}${String(blog).padStart(3, '0')}${String(number).padStart(20, '0')}`;

export function findById<Item extends { id: string }>(items: Item[], id: string): Item {
  const item = items.find((one) => one.id === id);
  if (!item) throw new Refusal(404, `nothing here has the id "${id}"`);
  return item;
}
