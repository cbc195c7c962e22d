import { encodeUriPart } from '../text/encodeUriPart';

/** How many earlier entries of this app the browser still has; it keeps only the last fifty. */
export const entriesBehind = (): number =>
  globalThis.navigation?.currentEntry?.index ?? Number.POSITIVE_INFINITY;

/**
 * Goes back by the app's own entries. `history.go` would also count the entries that an embedded
 * frame has added. Rejects if the browser drops the target or cancels the traversal.
 */
export async function goBack(steps = 1): Promise<void> {
  if (steps > entriesBehind()) throw new Error('The history has no such entry.');
  const target = globalThis.navigation?.entries()[entriesBehind() - steps];
  if (!target) return history.go(-steps);
  const { committed, finished } = navigation.traverseTo(target.key);
  // It rejects along with `committed`, and would be reported as uncaught.
  finished?.catch(() => {});
  await committed;
}

export const addressOf = (route: string): string =>
  `#/${route.split('/').map(encodeUriPart).join('/')}`;

export function routeOfAddress(): string {
  const parts = location.hash.replace(/^#\/?/, '').split('/');
  try {
    return parts.map(decodeURIComponent).join('/');
  } catch {
    // A malformed hash matches no route, but is useful in the log.
    return location.hash;
  }
}
