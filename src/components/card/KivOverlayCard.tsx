import type { ReactNode } from 'react';
import type { Color } from '@/core/design/design';
import { cssColor } from '@/core/design/designStyle';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivOverlayCard.module.css';

interface KivOverlayCardProps extends KivCardProps {
  image?: ReactNode;
  /** A translucent colour over the picture. The default keeps white text readable on white. */
  veil?: Color;
  /** Fades the veil out towards the top, for a single text at the bottom. */
  fade?: boolean;
  /** The minimum height. */
  height?: number;
  /** The position of the texts. */
  at?: 'center' | 'bottom' | 'spread';
}

/** A card with texts over a picture or a plain colour. */
export function KivOverlayCard({
  image,
  fade = false,
  veil = fade ? 0xb3000000 : 0x73000000,
  height = 150,
  at = 'center',
  padding = 12,
  className = '',
  style,
  children,
  ...card
}: KivOverlayCardProps) {
  const color = cssColor(veil);
  const background = fade ? `linear-gradient(transparent 10%, ${color} 60%)` : color;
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
          <span className={styles.veil} style={{ background }} />
        </span>
      )}
      <span className={styles[at]} style={{ padding }}>
        {children}
      </span>
    </KivCard>
  );
}
