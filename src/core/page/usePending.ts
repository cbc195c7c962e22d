import { useState } from 'react';

/**
 * Returns whether a task is running, and a function that runs one. `useTransition` can't do this
 * job: React holds back every transition until an async one ends, so deferred content such as a
 * post's body would stay blank during a slow request.
 */
export function usePending() {
  const [pending, setPending] = useState(false);
  const run = (task: () => Promise<unknown>): void => {
    setPending(true);
    void task().finally(() => setPending(false));
  };
  return [pending, run] as const;
}
