/*
 * Draws one product video as a card, in one of two arrangements chosen by the layout. The picture,
 * texts and action are built once and then placed in either a row card or an overlay card. The
 * card and the action inside it ask for the download under the same card id.
 */
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { DownloadProgress } from '@/components/transfer/DownloadProgress';
import { useVideoDownload, VideoAction, type VideoActionProps } from './VideoAction';
import styles from './videos.module.css';

/** One video of a product: beside its picture in a list, over it in a grid. */
export function SingleVideoCard(props: VideoActionProps) {
  const { name, duration, size, image } = props.video;
  const download = useVideoDownload(props);
  const picture = <KivImageNetwork src={image} />;
  const texts = (
    <span className={styles.texts}>
      <KivText look="title" lines={2}>
        {name}
      </KivText>
      <KivText>{duration}</KivText>
    </span>
  );
  const action = (
    <span className={styles.action}>
      <VideoAction {...props} />
      <KivText>{size}</KivText>
    </span>
  );
  if (props.layout === 'rows') {
    // Only rows draw the progress here, because in a grid the download action shows it itself.
    // While no download runs, this is false and nothing covers the picture.
    const progress = download.isRunning && <DownloadProgress download={download} />;
    return (
      <KivRowCard image={picture} foreground={progress} height={100} padding={0} aside={action}>
        {texts}
      </KivRowCard>
    );
  }
  return (
    <KivOverlayCard image={picture} veil={0x99424242} height={160} at="spread">
      {texts}
      {action}
    </KivOverlayCard>
  );
}
