import type { ReactNode } from 'react';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { InkWrapper } from './InkWrapper';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivRowCard.module.css';

interface KivRowCardProps extends KivCardProps, CardPictureProps {
  /** A percentage of the row, or pixels. */
  imageWidth?: string | number;
  /** The minimum height. */
  height?: number;
  /** A button or menu at the end of the row, outside the card's tap area. */
  aside?: ReactNode;
}

/** A picture with texts beside it (`KivText`, `KivPrice`). */
export function KivRowCard({
  image,
  foreground,
  imageWidth = '38%',
  height = 94,
  aside,
  onTap,
  onPress,
  padding = 12,
  children,
  ...card
}: KivRowCardProps) {
  return (
    <KivCard {...card} padding={0} className={styles.card}>
      <InkWrapper
        onTap={onTap}
        onPress={onPress}
        className={styles.row}
        style={{ padding, minBlockSize: height }}
      >
        <span
          className={styles.picture}
          data-flush={padding === 0}
          style={{ inlineSize: imageWidth }}
        >
          <CardPicture image={image} foreground={foreground} />
        </span>
        <span className={styles.texts}>{children}</span>
      </InkWrapper>
      {aside && <div className={styles.aside}>{aside}</div>}
    </KivCard>
  );
}
