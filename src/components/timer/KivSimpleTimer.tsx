import { remainingTime } from './remainingTime';
import { useSecondsUntil } from './useSecondsUntil';

interface KivSimpleTimerProps {
  /** Milliseconds, as `Date.now()` counts them. */
  end: number;
  onEnd?: () => void;
}

/** Digits of one width: the text doesn't twitch each second. */
const steady = { fontVariantNumeric: 'tabular-nums', wordSpacing: '-0.15em' };

/** The time until an offer ends, in the look of the text around it. */
export function KivSimpleTimer({ end, onEnd }: KivSimpleTimerProps) {
  return (
    <span role="timer" dir="ltr" style={steady}>
      {remainingTime(useSecondsUntil(end, onEnd))}
    </span>
  );
}
