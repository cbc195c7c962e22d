/*
 * Follows a player's time and prints it as minutes and seconds.
 */
import { useSubject } from '@/core/state/subject';
import styles from './Counter.module.css';
import { clock } from './clock';
import type { MediaPlayer } from './mediaPlayer';

/** Shows the elapsed or the remaining time. */
export function Counter({ player, remaining }: { player: MediaPlayer; remaining?: boolean }) {
  const { position, duration } = useSubject(player.time);
  // Both times are floored before subtracting, so two counters tick together: at 10.6 of 65.9
  // seconds they show 00:10 and 00:55.
  const passed = Math.floor(position);
  return (
    <span
      className={styles.counter}
      role="timer"
      aria-label={remaining ? 'زمان باقی‌مانده' : 'زمان سپری‌شده'}
    >
      {clock(remaining ? Math.floor(duration) - passed : passed)}
    </span>
  );
}
