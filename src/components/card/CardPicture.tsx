import type { ReactNode } from 'react';
import styles from './CardPicture.module.css';

export interface CardPictureProps {
  /** A `KivImageNetwork` or `KivImageAssets`; it fills the available space. */
  image: ReactNode;
  /** Centred over the dimmed picture, e.g. download progress or a lock. */
  foreground?: ReactNode;
  /** A button in the top corner, on a disc that keeps it visible on any picture. */
  corner?: ReactNode;
}

interface PictureProps extends CardPictureProps {
  /** The side of the corner button. */
  cornerAt?: 'start' | 'end';
}

export function CardPicture({ image, foreground, corner, cornerAt = 'end' }: PictureProps) {
  return (
    <span className={styles.picture}>
      {image}
      {foreground && <span className={styles.foreground}>{foreground}</span>}
      {corner && (
        <span className={styles.corner} data-at={cornerAt}>
          {corner}
        </span>
      )}
    </span>
  );
}
