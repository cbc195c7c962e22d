import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Returns the seconds left until `end`, and catches up after the page was covered. Calls `onEnd`
 * once when the time is reached.
 */
export function useSecondsUntil(end: number, onEnd?: () => void): number {
  // On a slow phone the time may have passed before the first render. The first tick then ends it.
  const [now, setNow] = useState(() => Math.min(Date.now(), end - 1));
  const tick = useEffectEvent(() => {
    const time = Date.now();
    setNow(time);
    if (time >= end) onEnd?.();
  });
  useEffect(() => {
    if (now >= end) return undefined;
    const timer = setTimeout(tick, (end - Date.now()) % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [now, end]);
  return Math.max(0, Math.ceil((end - now) / 1000));
}
