/** Resolves in the browser's next idle period, or after `timeout` milliseconds if it stays busy. */
export const nextIdle = (timeout?: number): Promise<unknown> =>
  new Promise((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout });
    else setTimeout(resolve);
  });

let lastTurn: Promise<unknown> = Promise.resolve();

/** Resolves in an idle period of its own, so that the callers' work doesn't add up to a long task. */
export function idleTurn(): Promise<unknown> {
  lastTurn = lastTurn.then(() => nextIdle(300));
  return lastTurn;
}
