import type { ReactNode } from 'react';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { InkWrapper } from './InkWrapper';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivColumnCard.module.css';

interface KivColumnCardProps extends KivCardProps, CardPictureProps {
  imageHeight?: number;
  /** Keeps the picture off the card's edges and rounds all its corners. */
  inset?: boolean;
  /** Shown above the picture, e.g. an offer's countdown. */
  top?: ReactNode;
  /** A button or menu beside the texts, outside the card's tap area. */
  aside?: ReactNode;
}

/** A picture above texts (`KivText`, `KivPrice`). Fills its parent's width. */
export function KivColumnCard({
  image,
  foreground,
  corner,
  imageHeight = 120,
  inset,
  top,
  aside,
  onTap,
  onPress,
  padding = 12,
  className = '',
  children,
  ...card
}: KivColumnCardProps) {
  const content = (
    <>
      {top && <span className={styles.top}>{top}</span>}
      <span className={styles.picture} data-inset={inset} style={{ blockSize: imageHeight }}>
        <CardPicture {...{ image, foreground, corner }} cornerAt="start" />
      </span>
      <span className={styles.texts} style={{ padding }}>
        {children}
      </span>
    </>
  );
  const frame = { ...card, padding: 0, className: `${styles.card} ${className}` };
  if (!aside)
    return (
      <KivCard {...frame} onTap={onTap} onPress={onPress}>
        {content}
      </KivCard>
    );
  return (
    <KivCard {...frame}>
      <InkWrapper onTap={onTap} onPress={onPress} className={styles.beside}>
        {content}
      </InkWrapper>
      <div className={styles.aside}>{aside}</div>
    </KivCard>
  );
}
