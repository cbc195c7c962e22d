import type { CSSProperties, ReactNode } from 'react';
import { designStyle } from '@/core/design/designStyle';
import styles from './KivText.module.css';

interface KivTextProps {
  /** Which colour and size of its group. */
  look?: 'text' | 'title' | 'subtitle' | 'highlight';
  /** Longer ones end in "…". */
  lines?: number;
  /** The group; on a card or a panel it is theirs. */
  options?: object;
  /** Stands at the card's lower edge, in one line with those of the neighbours. */
  atEnd?: boolean;
  children?: ReactNode;
}

/** A text in the look of its group. An empty one takes no room. */
export function KivText({ look = 'text', lines, options, atEnd, children }: KivTextProps) {
  if (!children) return null;
  const style = { ...(options && designStyle(options)), '--lines': lines } as CSSProperties;
  return (
    <span className={`${styles[look]} ${lines ? styles.cut : ''}`} data-end={atEnd} style={style}>
      {children}
    </span>
  );
}
