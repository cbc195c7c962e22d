import { type ComponentType, use } from 'react';
import { ahead } from './loadAhead';

const loads = new Map<unknown, Promise<unknown>>();
const failed = new Set<unknown>();

/**
 * Something that a view waits for with `use`, loaded once. React comes back for a load that has
 * failed, to throw its error: it is kept until the page boundary has shown that.
 */
export function loadOnce<Loaded>(key: unknown, load: () => Promise<Loaded>): Promise<Loaded> {
  const known = loads.get(key) as Promise<Loaded> | undefined;
  if (known) return known;
  const loading = load();
  loading.then(
    // React reads these fields: a view whose code is there is drawn at once.
    (value) => Object.assign(loading, { status: 'fulfilled', value }),
    () => failed.add(key),
  );
  loads.set(key, loading);
  return loading;
}

/** What has failed is loaded anew by the next view that needs it. */
export function forgetFailedLoads(): void {
  for (const key of failed) loads.delete(key);
  failed.clear();
}

/** A view whose code comes ahead, or when it is first shown. React's own `lazy` would never try again. */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) {
  ahead(() => loadOnce(load, load).catch(forgetFailedLoads));
  // biome-ignore lint/correctness/noComponentHookFactories: made once for a file, as with React's own.
  return function LazyView(props: Props) {
    const { default: View } = use(loadOnce(load, load));
    return <View {...props} />;
  };
}
