/*
 * Lays out a heading with a network picture and a title in an `h2`, styled by the design's `main`
 * options.
 */
import { useDesign } from '@/core/design/DesignContext';
import { KivText } from '../card/KivText';
import { KivImageNetwork } from '../image/KivImage';
import styles from './PictureHeading.module.css';

/** A list's title beside a round picture. */
export function PictureHeading({ title, image }: { title: string; image: string }) {
  const { main } = useDesign();
  // The radius of 50 is half of the 100 pixel sides, which makes the circle; change them together.
  return (
    <div className={styles.header}>
      <KivImageNetwork src={image} width={100} height={100} borderRadius={50} />
      <h2>
        <KivText look="title" options={main} lines={3}>
          {title}
        </KivText>
      </h2>
    </div>
  );
}
