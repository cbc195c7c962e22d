import type { Paging } from './stateController';

/** The number of items in a page, unless a list asks for another. */
export const pageSize = 20;

interface Item {
  id: string;
}

/** Appends a page. Items that newer ones have pushed onto it are already loaded and are skipped. */
function withAppend<T extends Item>(loaded: T[], next: T[]): T[] {
  const known = new Set(loaded.map(({ id }) => id));
  return [...loaded, ...next.filter(({ id }) => !known.has(id))];
}

/** Pages through the list that a reply holds under `key`. Its other parts stay as first loaded. */
export function pagedBy<Key extends string, Res extends Record<Key, Item[]>>(
  key: Key,
  size = pageSize,
): Paging<Res> {
  return {
    size,
    count: (reply) => reply[key].length,
    join: (loaded, next) => ({ ...loaded, [key]: withAppend(loaded[key], next[key]) }),
  };
}
