/*
 * Maps a player's status to one round button. `PlayButton` looks up the icon and label for the
 * status and picks the action for a press; `usePlayLook` supplies the default colours, also for
 * buttons elsewhere that should match.
 */
import {
  faPause,
  faPlay,
  faRotateRight,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { useSubject } from '@/core/state/subject';
import { KivButtonCircle } from '../button/KivButtonCircle';
import { PreLoader } from '../loader/PreLoader';
import type { MediaPlayer, PlayStatus } from './mediaPlayer';

const play = [faPlay, 'پخش'] as const;

/**
 * While loading there is no icon, which also leaves the button without an `onTap`; the loader is
 * passed as its child.
 */
const appearances: Record<PlayStatus, readonly [IconDefinition | undefined, label: string]> = {
  idle: play,
  paused: play,
  ended: play,
  playing: [faPause, 'مکث'],
  failed: [faRotateRight, 'تلاش دوباره'],
  loading: [undefined, 'در حال بارگذاری'],
};

interface PlayButtonProps {
  player: MediaPlayer;
  /** Diameter in pixels. */
  size: number;
  /** Defaults to a button in the page's accent colour. */
  options?: DesignBox;
}

/** Plays, pauses or retries, and shows a loader while buffering. */
export function PlayButton({ player, size, options }: PlayButtonProps) {
  const status = useSubject(player.status);
  const [icon, label] = appearances[status];
  const look = usePlayLook(size * 0.4);
  // `play` covers the retry as well: after an error or a timeout it loads the track again before
  // starting.
  const press = status === 'playing' ? player.pause : player.play;
  return (
    <KivButtonCircle {...{ icon, label, size }} options={options ?? look} onTap={icon && press}>
      <PreLoader padding={0} />
    </KivButtonCircle>
  );
}

/** Returns the page's `button` group in the accent colour. */
export function usePlayLook(iconSize?: number): DesignBox {
  const { button, main } = useDesign();
  const { accentColor: backgroundColor, onAccentColor: color } = main;
  // An icon size of 0 would be kept; only a missing one falls back to the page's own.
  const size = iconSize ?? button.iconSize;
  return { ...button, backgroundColor, iconColor: color, textColor: color, iconSize: size };
}
