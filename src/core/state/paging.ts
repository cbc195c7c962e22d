import { sentLength } from '../api/fields';
import type { Paging } from './stateController';

/** The number of items in a page, unless a list asks for another. */
export const pageSize = 20;

interface Item {
  id: string;
}

/** Pages through the list that a reply holds under `key`. Its other parts stay as first loaded. */
export function pagedBy<Key extends string, Res extends Record<Key, Item[]>>(
  key: Key,
  size = pageSize,
): Paging<Res> {
  const idsOf = (reply: Res) => reply[key].map(({ id }) => id);
  return {
    isFull: (page) => sentLength(page[key]) >= size,
    join: (loaded, next) => {
      const known = new Set(idsOf(loaded));
      const added = next[key].filter(({ id }) => !known.has(id));
      return added.length > 0 ? { ...loaded, [key]: [...loaded[key], ...added] } : undefined;
    },
  };
}
