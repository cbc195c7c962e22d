import { useMemo } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useSubject } from '@/core/state/subject';
import { KivImageNetwork } from '../image/KivImage';
import styles from './AudioPlayerCard.module.css';
import { Counter } from './Counter';
import { MediaPlayer } from './mediaPlayer';
import { PlayButton } from './PlayButton';
import { SeekBar } from './SeekBar';

interface AudioPlayerCardProps {
  /** Empty for a post that announces a sound and has none: it shows only what it is. */
  url?: string;
  title?: string;
  cover?: string;
  margin?: number;
}

/** The sound of a post. It stops when its page is covered. */
export function AudioPlayerCard({ url, title, cover, margin = 20 }: AudioPlayerCardProps) {
  const { main, card } = useDesign();
  const player = useMemo(
    () => (url ? new MediaPlayer({ url, title, cover }) : undefined),
    [url, title, cover],
  );
  return (
    <section
      className={styles.card}
      style={{ ...designStyle(main), ...designStyle(card), margin }}
      aria-label={title}
    >
      <div className={styles.cover}>
        <KivImageNetwork src={cover} />
      </div>
      <div className={styles.controls}>
        <h3 className={styles.title}>{title}</h3>
        {player && <Controls player={player} />}
      </div>
    </section>
  );
}

function Controls({ player }: { player: MediaPlayer }) {
  const failed = useSubject(player.status) === 'failed';
  return (
    <>
      {/* biome-ignore lint/a11y/useMediaCaption: the panel has no captions */}
      <audio ref={player.attach} />
      <PlayButton player={player} size={25} />
      {failed ? (
        <p className={styles.failure} role="alert">
          این صدا پخش نشد.
        </p>
      ) : (
        <SeekBar player={player} />
      )}
      <Counter player={player} remaining />
    </>
  );
}
