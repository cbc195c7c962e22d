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

export function CardPicture({ image, foreground, corner }: CardPictureProps) {
  return (
    <span className={styles.picture}>
      {image}
      {foreground && <span className={styles.foreground}>{foreground}</span>}
      {corner && <span className={styles.corner}>{corner}</span>}
    </span>
  );
}
