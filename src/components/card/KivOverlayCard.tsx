import type { ReactNode } from 'react';
import type { Color } from '@/core/design/design';
import { cssColor } from '@/core/design/designStyle';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivOverlayCard.module.css';

interface KivOverlayCardProps extends KivCardProps {
  image?: ReactNode;
  /** Lies between the picture and the texts, so that they can be read. */
  veil?: Color;
  /** It grows where its texts need more. */
  height?: number;
  /** Where the texts stand. */
  at?: 'center' | 'bottom' | 'spread';
}

/** A picture, or a colour, with texts on it. */
export function KivOverlayCard({
  image,
  veil = 0x66000000,
  height = 150,
  at = 'center',
  padding = 12,
  className = '',
  style,
  children,
  ...card
}: KivOverlayCardProps) {
  return (
    <KivCard
      {...card}
      padding={0}
      className={`${styles.card} ${className}`}
      style={{ minBlockSize: height, ...style }}
    >
      {image && (
        <span className={styles.picture}>
          {image}
          <span className={styles.veil} style={{ background: cssColor(veil) }} />
        </span>
      )}
      <span className={styles[at]} style={{ padding }}>
        {children}
      </span>
    </KivCard>
  );
}
