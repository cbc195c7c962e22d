import { KeepAwake } from '@capacitor-community/keep-awake';
import { useEffect } from 'react';

let queue: Promise<unknown> = Promise.resolve();

/** Serialises the calls: a release that overtook its request would leave the screen on. */
function enqueue(call: () => Promise<void>): void {
  queue = queue.then(call).catch(() => {});
}

/** Keeps the phone from dimming its screen and going to sleep. */
export function useScreenAwake(awake: boolean): void {
  useEffect(() => {
    if (!awake) return;
    enqueue(() => KeepAwake.keepAwake());
    return () => enqueue(() => KeepAwake.allowSleep());
  }, [awake]);
}
