import { Refusal } from '../refusal.ts';
import { hash } from './random.ts';

const kinds = {
  post: 'a',
  product: 'f',
  music: 'b',
  category: 'c',
  comment: 'e',
  support: '5',
  poll: '6',
} as const;

/**
 * Returns a 24-digit hexadecimal id: a letter for the kind, a hash of the owner (an instance's
 * directory, or a comment's item) and a number. Other catalogue entries have no effect on it.
 */
export function idOf(kind: keyof typeof kinds, owner: string, number: number): string {
  const prefix = hash(owner).toString(16).padStart(8, '0');
  return `${kinds[kind]}${prefix}${String(number).padStart(15, '0')}`;
}

/** Returns the number that `idOf` was given. */
export const numberOf = (id: string): number => Number(id.slice(-15));

/** The route of a sample post; number 1 is the newest. */
export const postRoute = (directory: string, number: number): string =>
  `module/${directory}/post/${idOf('post', directory, number)}`;

export function findById<Item extends { id: string }>(items: Item[], id: string): Item {
  const item = items.find((one) => one.id === id);
  if (!item) throw new Refusal(404, `nothing here has the id "${id}"`);
  return item;
}
