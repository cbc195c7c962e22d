import type { ReactNode } from 'react';
import styles from './LongList.module.css';

interface LongListProps<Item> {
  items: Item[];
  /** How many rows one portion has; on several columns a multiple of them, or a gap remains. */
  portion?: number;
  /** Lays out each portion. */
  className?: string;
  children: (item: Item, index: number) => ReactNode;
}

/**
 * Scrolls well however long it grows: it is made of portions, and those out of sight cost nothing.
 * To let the browser skip single rows would cost more than it saves.
 */
export function LongList<Item extends { id: string }>({
  items,
  portion = 12,
  className = '',
  children,
}: LongListProps<Item>) {
  const starts = Array.from({ length: Math.ceil(items.length / portion) }, (_, i) => i * portion);
  return starts.map((start) => (
    <ul key={start} className={`${styles.portion} ${className}`}>
      {items.slice(start, start + portion).map((item, index) => (
        <li key={item.id}>{children(item, start + index)}</li>
      ))}
    </ul>
  ));
}
