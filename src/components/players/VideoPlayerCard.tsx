/*
 * Shows a post's video as a still picture with a round play button on top. No media element or
 * player is created in the card: pressing the button hands the track and the poster to
 * `openVideo`. A download button sits in the picture's corner if the post has a `download`.
 */
import { faPlay } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignContentBox } from '@/core/design/design';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { KivButtonCircle } from '../button/KivButtonCircle';
import { CardPicture } from '../card/CardPicture';
import { KivCard } from '../card/KivCard';
import { KivImageNetwork } from '../image/KivImage';
import { DownloadButton } from '../transfer/DownloadButton';
import { openVideo } from './openVideo';
import { usePlayLook } from './PlayButton';
import styles from './VideoPlayerCard.module.css';

interface VideoPlayerCardProps {
  url: string;
  title?: string;
  cover?: string;
  height?: number;
  margin?: number;
  /** Defaults to the page's `card` group. */
  look?: DesignContentBox;
  download?: SimpleFileDownloaderController;
}

/** A post's video: a poster with a button that opens the player. */
export function VideoPlayerCard(card: VideoPlayerCardProps) {
  const { url, title, cover, height = 220, margin = 20, look, download } = card;
  const design = useDesign();
  // The same element is used twice: as the card's picture and as what the player shows until the
  // video has loaded.
  const poster = <KivImageNetwork src={cover} />;
  const play = () => openVideo(design, { track: { url, title, cover }, poster });
  // `usePlayLook` is a hook called within this markup, so the markup has to be built on every
  // render and not behind a condition. Its 24 is 0.4 of the button's 60 pixels, the proportion
  // `PlayButton` uses too.
  const picture = (
    <>
      {poster}
      <span className={styles.play}>
        <KivButtonCircle
          icon={faPlay}
          label="پخش ویدیو"
          size={60}
          options={usePlayLook(24)}
          onTap={play}
        />
      </span>
    </>
  );
  return (
    <KivCard options={look} padding={0} className={styles.card} style={{ height, margin }}>
      <CardPicture image={picture} corner={download && <DownloadButton download={download} />} />
    </KivCard>
  );
}
