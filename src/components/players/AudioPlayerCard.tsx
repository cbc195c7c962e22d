/*
 * Shows a post's cover and title, and adds playback controls if there is a `url` and download
 * controls if there is a `download`. The card owns one `MediaPlayer`, and the audio element, play
 * button, seek bar and counter all work through it. `Progress` and `Download` each subscribe to
 * the same download controller, so the cover and the button change together.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons';
import { useMemo } from 'react';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivIconButton } from '../button/KivIconButton';
import { KivCard } from '../card/KivCard';
import { KivText } from '../card/KivText';
import { KivImageNetwork } from '../image/KivImage';
import { DownloadProgress } from '../transfer/DownloadProgress';
import { startDownload } from '../transfer/startDownload';
import styles from './AudioPlayerCard.module.css';
import { Counter } from './Counter';
import { MediaPlayer } from './mediaPlayer';
import { PlayButton } from './PlayButton';
import { SeekBar } from './SeekBar';

interface AudioPlayerCardProps {
  /** Without it the card shows only the title and the cover. */
  url?: string;
  title?: string;
  cover?: string;
  margin?: number;
  download?: SimpleFileDownloaderController;
}

/** A post's audio player. Playback stops when the page is covered. */
export function AudioPlayerCard(card: AudioPlayerCardProps) {
  const { url, title, cover, margin = 20, download } = card;
  // Kept across renders, because a new player starts idle and without an element. When `url`,
  // `title` or `cover` changes, the `ref` function changes too, so React runs the old player's
  // `attach` cleanup, which releases it.
  const player = useMemo(
    () => (url ? new MediaPlayer({ url, title, cover }) : undefined),
    [url, title, cover],
  );
  return (
    <KivCard padding={0} className={styles.card} style={{ margin }}>
      <div className={styles.cover}>
        <KivImageNetwork src={cover} />
        {download && <Progress download={download} />}
      </div>
      <div className={styles.controls}>
        <KivText look="title" lines={2}>
          {title}
        </KivText>
        {player && <Controls player={player} />}
        {download && <Download download={download} />}
      </div>
    </KivCard>
  );
}

function Controls({ player }: { player: MediaPlayer }) {
  // On failure the message takes the place of the seek bar. The play button stays, since it then
  // serves as the retry button.
  const failed = useSubject(player.status) === 'failed';
  return (
    <>
      {/* Styling a first <audio> would load the browser's media styles and restyle the page. */}
      <span hidden>
        {/* biome-ignore lint/a11y/useMediaCaption: the panel has no captions */}
        <audio ref={player.attach} />
      </span>
      <PlayButton player={player} size={50} />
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

interface DownloadProps {
  download: SimpleFileDownloaderController;
}

/** Covers the picture while the file is downloading. */
function Progress({ download }: DownloadProps) {
  // Subscribes only for the re-render: `isRunning` is read from the controller, not from the
  // emitted value.
  useSubject(download.subject);
  return (
    download.isRunning && (
      <div className={styles.progress}>
        <DownloadProgress download={download} />
      </div>
    )
  );
}

function Download({ download }: DownloadProps) {
  // Needed so that the button is disabled when a download starts and enabled again when it ends.
  useSubject(download.subject);
  return (
    <KivIconButton
      icon={faDownload}
      label="دانلود"
      disabled={download.isRunning}
      onClick={() => void startDownload(download)}
    />
  );
}
