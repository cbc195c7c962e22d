import type { ReactNode } from 'react';
import styles from './LongList.module.css';

interface LongListProps<Item> {
  items: Item[];
  /** Items per portion. In a grid, use a multiple of the column count to avoid gaps. */
  portion?: number;
  /** Applied to each portion's `<ul>`. */
  className?: string;
  children: (item: Item, index: number) => ReactNode;
}

/**
 * A list that stays fast at any length: it is split into portions, and the browser skips rendering
 * those off screen. Each portion costs time in every frame, so small ones would cost more than they
 * save.
 */
export function LongList<Item extends { id: string }>({
  items,
  portion = 60,
  className = '',
  children,
}: LongListProps<Item>) {
  const starts = Array.from({ length: Math.ceil(items.length / portion) }, (_, i) => i * portion);
  return starts.map((start) => {
    const shown = items.slice(start, start + portion);
    // An estimate, replaced by the real size after the first render.
    const containIntrinsicSize = `auto ${shown.length * 150}px`;
    return (
      <ul key={start} className={`${styles.portion} ${className}`} style={{ containIntrinsicSize }}>
        {shown.map((item, index) => (
          <li key={item.id}>{children(item, start + index)}</li>
        ))}
      </ul>
    );
  });
}
