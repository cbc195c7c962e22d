import { Children, type ReactNode } from 'react';
import styles from './Strip.module.css';

interface StripProps {
  /** Pixels; without a width an item is as wide as its text. */
  itemWidth?: number;
  /** The minimum height; large text increases it for all items. */
  height: number;
  children: ReactNode;
}

/** A horizontally scrolling row of items. */
export function Strip({ itemWidth, height, children }: StripProps) {
  return (
    <ul className={styles.strip}>
      {Children.map(
        children,
        (item) => item && <li style={{ inlineSize: itemWidth, minBlockSize: height }}>{item}</li>,
      )}
    </ul>
  );
}
