/*
 * Draws the controls of the shared playlist. Both components use the one global playlist
 * controller and its player, so wherever they are shown they act on the same playback.
 * `PlayListButtons` also follows the playlist's subject, to know whether there is a track before
 * or after the current one.
 */
import { faBackwardStep, faForwardStep } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { useSubject } from '@/core/state/subject';
import { KivButtonCircle } from '../button/KivButtonCircle';
import { Counter } from './Counter';
import { PlayButton } from './PlayButton';
import styles from './PlayListControls.module.css';
import { globalPlayListController as playList } from './playList';
import { SeekBar } from './SeekBar';

/** Previous, play and next: small in the player bar, large on the music page. */
export function PlayListButtons({ large = false }: { large?: boolean }) {
  const { main, button } = useDesign();
  const list = useSubject(playList.subject);
  const size = large ? 80 : 44;
  // Removes the shadow, border and background, leaving the bare icon. The large play button gets
  // its background back below.
  const bare: DesignBox = {
    ...button,
    elevation: 0,
    borderWidth: 0,
    backgroundColor: 0,
    iconColor: main.onSecondaryColor,
    iconSize: large ? 40 : 20,
  };
  // Without a list, both skip buttons get no `onTap`: 0 > 0 and 1 < 0 are false. With three tracks
  // at index 2, only "previous" works, as 3 < 3 is false.
  const { index = 0, musics = [] } = list ?? {};
  return (
    <div className={styles.buttons}>
      <KivButtonCircle
        icon={faBackwardStep}
        label="قبلی"
        size={size}
        options={bare}
        onTap={index > 0 ? () => playList.skip(-1) : undefined}
      />
      <PlayButton
        player={playList.player}
        size={size}
        options={large ? { ...bare, backgroundColor: main.secondaryColor } : bare}
      />
      <KivButtonCircle
        icon={faForwardStep}
        label="بعدی"
        size={size}
        options={bare}
        onTap={index + 1 < musics.length ? () => playList.skip(1) : undefined}
      />
    </div>
  );
}

/** The elapsed time, the seek bar and the remaining time. */
export function PlayListTime() {
  // The seek bar publishes its previewed position through the player's time, so both counters
  // follow a drag.
  return (
    <div className={styles.time}>
      <Counter player={playList.player} />
      <SeekBar player={playList.player} />
      <Counter player={playList.player} remaining />
    </div>
  );
}
