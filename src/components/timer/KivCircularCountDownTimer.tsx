/*
 * Shows the time left as minutes and seconds inside a ring, whose duration reaches the stylesheet
 * as `--seconds`.
 */
import { type CSSProperties, useState } from 'react';
import styles from './KivCircularCountDownTimer.module.css';
import { useSecondsUntil } from './useSecondsUntil';

/** A countdown ring for undo prompts, in the inherited text colour. */
export function KivCircularCountDownTimer({ seconds }: { seconds: number }) {
  // Set once on mounting, so that re-rendering doesn't postpone the end.
  const [end] = useState(() => Date.now() + seconds * 1000);
  const left = useSecondsUntil(end);
  const look = { '--seconds': `${seconds}s` } as CSSProperties;
  // With 65 seconds left the text reads 1:05.
  return (
    <span role="timer" className={styles.timer} style={look}>
      <svg viewBox="0 0 34 34" aria-hidden="true">
        <circle cx="17" cy="17" r="14.5" />
        <circle cx="17" cy="17" r="14.5" pathLength="1" />
      </svg>
      {Math.floor(left / 60)}:{String(left % 60).padStart(2, '0')}
    </span>
  );
}
