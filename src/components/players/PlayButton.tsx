import {
  faPause,
  faPlay,
  faRotateRight,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import type { CSSProperties } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useSubject } from '@/core/state/subject';
import { KivIcon } from '../image/KivIcon';
import { PreLoader } from '../loader/PreLoader';
import type { MediaPlayer, PlayStatus } from './mediaPlayer';
import styles from './PlayButton.module.css';

const play = [faPlay, 'پخش'] as const;

const faces: Record<PlayStatus, readonly [IconDefinition | undefined, label: string]> = {
  idle: play,
  paused: play,
  ended: play,
  playing: [faPause, 'مکث'],
  failed: [faRotateRight, 'تلاش دوباره'],
  loading: [undefined, 'در حال بارگذاری'],
};

interface PlayButtonProps {
  player: MediaPlayer;
  /** Of the icon, in pixels; the circle is twice as wide. */
  size: number;
}

/** Plays, pauses, or tries again. While the sound or picture is on its way it shows a loader. */
export function PlayButton({ player, size }: PlayButtonProps) {
  const status = useSubject(player.status);
  const [icon, label] = faces[status];
  return (
    <button
      type="button"
      className={styles.button}
      style={{ ...designStyle(useDesign().main), '--icon': `${size}px` } as CSSProperties}
      aria-label={label}
      aria-disabled={!icon}
      onClick={icon && (status === 'playing' ? player.pause : player.play)}
    >
      {icon ? <KivIcon icon={icon} size={size * 0.8} /> : <PreLoader padding={0} />}
    </button>
  );
}
