import type { ReactNode } from 'react';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { InkWrapper } from './InkWrapper';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivColumnCard.module.css';

interface KivColumnCardProps extends KivCardProps, CardPictureProps {
  imageHeight?: number;
  /** Stands above the picture, such as what is left of an offer's time. */
  top?: ReactNode;
  /** A button or a menu beside the texts, with taps of its own. */
  aside?: ReactNode;
}

/** A picture with texts under it (`KivText`, `KivPrice`), as wide as the place it is put in. */
export function KivColumnCard({
  image,
  foreground,
  corner,
  imageHeight = 120,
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
      <span className={styles.picture} style={{ blockSize: imageHeight }}>
        <CardPicture {...{ image, foreground, corner }} />
      </span>
      <span className={styles.texts} style={{ padding }}>
        {children}
      </span>
    </>
  );
  const sheet = { ...card, padding: 0, className: `${styles.card} ${className}` };
  if (!aside)
    return (
      <KivCard {...sheet} onTap={onTap} onPress={onPress}>
        {content}
      </KivCard>
    );
  return (
    <KivCard {...sheet}>
      <InkWrapper onTap={onTap} onPress={onPress} className={styles.beside}>
        {content}
      </InkWrapper>
      <div className={styles.aside}>{aside}</div>
    </KivCard>
  );
}
