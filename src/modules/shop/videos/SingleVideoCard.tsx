import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivRowCard } from '@/components/card/KivRowCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { VideoAction, type VideoActionProps } from './VideoAction';
import styles from './videos.module.css';

export type VideoLayout = 'rows' | 'grid';

/** One video of a product: beside its picture in a list, over it in a grid. */
export function SingleVideoCard({ layout, ...props }: VideoActionProps & { layout: VideoLayout }) {
  const { name, duration, size, image } = props.video;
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
  if (layout === 'rows') {
    return (
      <KivRowCard image={picture} height={100} padding={0} aside={action}>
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
