import type { CSSProperties, ReactNode } from 'react';
import type { Color } from '@/core/design/design';
import { cssColor } from '@/core/design/designStyle';
import shades from '../image/shade.module.css';
import { KivCard, type KivCardProps } from './KivCard';
import styles from './KivOverlayCard.module.css';

/** Black at 20 %. With it, the shade behind centred texts is soft enough not to look like a stain. */
const centerVeil = 0x33000000;

interface KivOverlayCardProps extends KivCardProps {
  image?: ReactNode;
  /** A translucent colour over the whole picture, instead of a shade behind the texts alone. */
  veil?: Color;
  /** The minimum height. */
  height?: number;
  /** The position of the texts. */
  at?: 'center' | 'bottom' | 'spread';
}

/** A card with texts over a picture or a plain colour. */
export function KivOverlayCard({
  image,
  veil,
  height = 150,
  at = 'center',
  padding = 12,
  className = '',
  style,
  children,
  ...card
}: KivOverlayCardProps) {
  const shade = image && veil === undefined ? shades[at] : '';
  const cover = veil ?? (at === 'center' ? centerVeil : undefined);
  return (
    <KivCard
      {...card}
      padding={0}
      className={`${styles.card} ${className}`}
      style={{ '--padding': `${padding}px`, minBlockSize: height, ...style } as CSSProperties}
    >
      {image && (
        <span className={styles.picture}>
          {image}
          {cover !== undefined && (
            <span className={styles.veil} style={{ background: cssColor(cover) }} />
          )}
        </span>
      )}
      <span className={`${styles[at]} ${shade}`}>{children}</span>
    </KivCard>
  );
}
