/**
 * A list with its next page. What was published meanwhile pushes the last items onto that page:
 * they are not shown again.
 */
export function withAppend<Item extends { id: string }>(loaded: Item[], next: Item[]): Item[] {
  const known = new Set(loaded.map(({ id }) => id));
  return [...loaded, ...next.filter(({ id }) => !known.has(id))];
}
