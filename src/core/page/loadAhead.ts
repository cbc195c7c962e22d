type Load = () => Promise<unknown>;

const waiting: Load[] = [];
let wake = () => {};

/** Has code at hand before it is asked for. What was wished last is the nearest, and comes first. */
export function loadAhead(...loads: Load[]): void {
  waiting.unshift(...loads);
  wake();
}

/** Marks an `import()`: it is made ahead, some time after the file that holds it has come. */
export function ahead<Loaded>(load: () => Promise<Loaded>): () => Promise<Loaded> {
  waiting.push(load);
  wake();
  return load;
}

/** Works off the wishes for as long as the app runs: one at a time, when there is nothing to do. */
export async function keepLoadingAhead(): Promise<never> {
  for (;;) {
    if (waiting.length === 0) await new Promise<void>((resolve) => (wake = resolve));
    await new Promise((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));
    const load = waiting.shift();
    // Whoever really needs it tries anew, and tells the user.
    await load?.().catch(() => {});
  }
}

/** Tells of code that couldn't be loaded, unless nobody was waiting for it or a page says so. */
export function onUnansweredLoadFailure(tell: () => void): void {
  const failures = new WeakSet<Error>();
  addEventListener('vite:preloadError', ({ payload }) => failures.add(payload));
  addEventListener('unhandledrejection', ({ reason }) => failures.has(reason) && tell());
}
