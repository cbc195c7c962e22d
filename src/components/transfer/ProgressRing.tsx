/*
 * Draws progress as two equal SVG circles, a track and an arc above it, in the main colours of the
 * page's design. The arc is a single dash, shifted to hide the part that isn't done.
 */
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './ProgressRing.module.css';

interface ProgressRingProps {
  label: string;
  /** From 0 to 1. Without it the ring spins. */
  value?: number;
  size?: number;
}

/** The progress of a download or upload. */
export function ProgressRing({ label, value, size = 44 }: ProgressRingProps) {
  const { main } = useDesign();
  // With a path length of 1, dashes are fractions of the circle at any size: 0.3 done means an
  // offset of 0.7.
  const circle = { cx: size / 2, cy: size / 2, r: size / 2 - 4, pathLength: 1 };
  // An unknown value draws a quarter of the circle, and one above 1 counts as full.
  const shown = Math.min(value ?? 0.25, 1);
  return (
    <svg
      className={value === undefined ? `${styles.ring} ${styles.spinning}` : styles.ring}
      style={designStyle(main)}
      width={size}
      height={size}
      role="progressbar"
      aria-label={label}
      aria-valuenow={value === undefined ? undefined : Math.round(shown * 100)}
    >
      <circle className={styles.track} {...circle} />
      <circle className={styles.arc} {...circle} strokeDasharray={1} strokeDashoffset={1 - shown} />
    </svg>
  );
}
