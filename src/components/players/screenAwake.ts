import { KeepAwake } from '@capacitor-community/keep-awake';
import { useEffect } from 'react';

let last: Promise<unknown> = Promise.resolve();

/** One call after the other: a release that overtook its request would leave the screen on. */
function tell(call: () => Promise<void>): void {
  last = last.then(call).catch(() => {});
}

/** Keeps the phone from dimming its screen and going to sleep. */
export function useScreenAwake(awake: boolean): void {
  useEffect(() => {
    if (!awake) return;
    tell(() => KeepAwake.keepAwake());
    return () => tell(() => KeepAwake.allowSleep());
  }, [awake]);
}
