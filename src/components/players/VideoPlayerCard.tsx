import { faPlay } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignContentBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { KivIcon } from '../image/KivIcon';
import { KivImageNetwork } from '../image/KivImage';
import { openVideo } from './openVideo';
import styles from './VideoPlayerCard.module.css';

interface VideoPlayerCardProps {
  url: string;
  title?: string;
  cover?: string;
  height?: number;
  margin?: number;
  /** The group of the design that the card looks like. */
  look?: DesignContentBox;
}

/** The video of a post: its poster, and a button that opens the player. */
export function VideoPlayerCard({
  url,
  title,
  cover,
  height = 220,
  margin = 20,
  look,
}: VideoPlayerCardProps) {
  const design = useDesign();
  const poster = <KivImageNetwork src={cover} />;
  const play = () => openVideo(design, { track: { url, title, cover }, poster });
  const style = { ...designStyle(design.main), ...designStyle(look ?? design.card) };
  return (
    <section className={styles.card} style={{ ...style, height, margin }}>
      {poster}
      <button type="button" className={styles.play} aria-label="پخش ویدیو" onClick={play}>
        <KivIcon icon={faPlay} size={24} />
      </button>
    </section>
  );
}
