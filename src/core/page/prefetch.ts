import { nextIdle } from './idle';
import { reloadIfStuck } from './reloadIfStuck';

type Load = () => Promise<unknown>;

const queue: Load[] = [];
let wake = () => {};

/** Queues prefetches in front of the others: the latest request is the likeliest to be needed. */
export function prefetch(...loads: Load[]): void {
  queue.unshift(...loads);
  wake();
}

/** Queues an `import()` for prefetching behind the others, and returns it for the real use. */
export function prefetchable<Loaded>(load: () => Promise<Loaded>): () => Promise<Loaded> {
  queue.push(load);
  wake();
  return load;
}

/** Runs the queued prefetches, one per idle period, for as long as the app runs. */
export async function runPrefetchQueue(): Promise<never> {
  for (;;) {
    if (queue.length === 0) await new Promise<void>((resolve) => (wake = resolve));
    await nextIdle();
    const load = queue.shift();
    // The code that really needs the chunk loads it again and reports the failure.
    await load?.().catch(() => {});
  }
}

/** Reports chunks that failed to load outside a render, such as the side menu's after a tap. */
export function onUnhandledLoadFailure(report: () => void): void {
  const failures = new WeakSet<Error>();
  let isRetry = false;
  addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));
  addEventListener('unhandledrejection', ({ reason }) => {
    if (!failures.has(reason)) return;
    report();
    if (isRetry) void reloadIfStuck(reason);
    isRetry = true;
  });
}
