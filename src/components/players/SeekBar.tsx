/*
 * Binds a range input to a player's time. Moving the thumb calls `player.drag`, which publishes
 * the previewed position back to this input; the native "change" event then seeks, and
 * `player.drop` finishes drags without one.
 */
import { type CSSProperties, useCallback } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useSubject } from '@/core/state/subject';
import { clock } from './clock';
import type { MediaPlayer } from './mediaPlayer';
import styles from './SeekBar.module.css';

/** Shows the playback position. Dragging previews a position; the player seeks on release. */
export function SeekBar({ player }: { player: MediaPlayer }) {
  const { main } = useDesign();
  const { position, duration, buffered } = useSubject(player.time);
  // React's `onChange` fires on every movement, so the end of a drag needs a native listener. The
  // callback is memoized, or the listener would be removed and added on each render.
  const onRelease = useCallback(
    (input: HTMLInputElement) => {
      const seek = () => player.seekTo(input.valueAsNumber);
      input.addEventListener('change', seek);
      return () => input.removeEventListener('change', seek);
    },
    [player],
  );
  // Gives a share from 0 to 1 for the style: 30 of 120 seconds is 0.25. A duration of 0 gives 0
  // instead of dividing by it.
  const part = (seconds: number) => (duration > 0 ? Math.min(seconds / duration, 1) : 0);
  const parts = { '--played': part(position), '--buffered': part(buffered) };
  return (
    <input
      ref={onRelease}
      type="range"
      className={styles.bar}
      style={{ ...designStyle(main), ...parts } as CSSProperties}
      aria-label="زمان پخش"
      aria-valuetext={clock(position)}
      disabled={duration === 0}
      max={duration}
      step="any"
      value={Math.min(position, duration)}
      // No "change" event fires for a drag that is cancelled or ends where it began.
      onPointerUp={player.drop}
      onPointerCancel={player.drop}
      onChange={(event) => player.drag(event.target.valueAsNumber)}
    />
  );
}
