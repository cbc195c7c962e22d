import { Children, type ReactNode } from 'react';
import styles from './Strip.module.css';

interface StripProps {
  /** Pixels, more with large text; without a width an item is as wide as its text. */
  itemWidth?: number;
  /** Lets an item be wider than `itemWidth` if its content needs it. */
  flexible?: boolean;
  /** The minimum height; large text increases it for all items. */
  height: number;
  children: ReactNode;
}

/** A horizontally scrolling row of items. */
export function Strip({ itemWidth, flexible, height, children }: StripProps) {
  const width = itemWidth && `clamp(${itemWidth}px, ${itemWidth / 12}ch, 85cqi)`;
  const style = { [flexible ? 'minInlineSize' : 'inlineSize']: width, minBlockSize: height };
  return (
    <ul className={styles.strip}>
      {Children.map(children, (item) => item && <li style={style}>{item}</li>)}
    </ul>
  );
}
