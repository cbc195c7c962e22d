import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Returns the seconds left until `end`, and catches up after the page was covered. Calls `onEnd`
 * once when the time is reached, but not if it had already passed.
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
