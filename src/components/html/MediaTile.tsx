/*
 * Renders a styled button in place of a media element and, on tap, hands its URL to `openVideo`
 * with a matching poster. Without a URL it renders nothing.
 */
import { faMusic, faPlay, faVideo } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import { openVideo } from '../players/openVideo';
import styles from './MediaTile.module.css';

/** The placeholder for a video or a sound in a body. A tap opens the player over the page. */
export function MediaTile({ url }: { url?: string }) {
  // Stays above the early return, because hooks must run in the same order on each render.
  const design = useDesign();
  if (!url) return null;
  // Matches anywhere, so "a.mp3?x=1" is a sound too; other addresses count as video.
  const isSound = /\.mp3/i.test(url);
  const poster = (
    <span className={styles.poster}>
      <KivIcon icon={isSound ? faMusic : faVideo} size={80} />
    </span>
  );
  return (
    <button
      type="button"
      className={styles.tile}
      style={designStyle(design.button)}
      aria-label={isSound ? 'پخش صدا' : 'پخش ویدیو'}
      onClick={() => openVideo(design, { track: { url }, poster })}
    >
      <span className={styles.play}>
        <KivIcon icon={faPlay} />
      </span>
    </button>
  );
}
