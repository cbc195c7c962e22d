import type { ReactNode } from 'react';
import styles from './CardPicture.module.css';

export interface CardPictureProps {
  /** A `KivImageNetwork` or `KivImageAssets`, which fills the room it gets. */
  image: ReactNode;
  /** Stands on the picture, which is dimmed for it: a download's progress, a lock. */
  foreground?: ReactNode;
  /** A button in the picture's upper corner, on a disc that can be seen on any picture. */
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
