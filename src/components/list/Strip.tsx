import { Children, type ReactNode } from 'react';
import styles from './Strip.module.css';

interface StripProps {
  /** Pixels; without a width an item is as wide as its text. */
  itemWidth?: number;
  /** Large texts make all of them higher. */
  height: number;
  children: ReactNode;
}

/** Items side by side, which a finger moves along. */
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
