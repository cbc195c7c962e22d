import { remainingTime } from './remainingTime';
import { useSecondsUntil } from './useSecondsUntil';

interface KivSimpleTimerProps {
  /** A timestamp in milliseconds. */
  end: number;
  onEnd?: () => void;
}

/** Fixed-width digits keep the text from jittering. */
const fixedWidthDigits = { fontVariantNumeric: 'tabular-nums', wordSpacing: '-0.15em' };

/** A countdown to the end of an offer, in the inherited text style. */
export function KivSimpleTimer({ end, onEnd }: KivSimpleTimerProps) {
  return (
    <span role="timer" dir="ltr" style={fixedWidthDigits}>
      {remainingTime(useSecondsUntil(end, onEnd))}
    </span>
  );
}
