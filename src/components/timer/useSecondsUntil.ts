import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Counts down to a moment, also while the page is covered. `onEnd` is called once, when the moment
 * comes: not for one that had passed before.
 */
export function useSecondsUntil(end: number, onEnd?: () => void): number {
  const [now, setNow] = useState(Date.now);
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
