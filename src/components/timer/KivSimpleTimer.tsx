import { remainingTime } from './remainingTime';
import { useSecondsUntil } from './useSecondsUntil';

interface KivSimpleTimerProps {
  /** Milliseconds, as `Date.now()` counts them. */
  end: number;
  onEnd?: () => void;
}

/** The time until an offer ends, in the look of the text around it. */
export function KivSimpleTimer({ end, onEnd }: KivSimpleTimerProps) {
  return (
    <span role="timer" dir="ltr">
      {remainingTime(useSecondsUntil(end, onEnd))}
    </span>
  );
}
