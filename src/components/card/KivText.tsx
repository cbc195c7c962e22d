import type { CSSProperties, ReactNode } from 'react';
import type { DesignContentBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import styles from './KivText.module.css';

interface KivTextProps {
  /** Selects the colour and size from the design group. */
  look?: 'text' | 'title' | 'subtitle' | 'highlight';
  /** Truncates the text with an ellipsis after this many lines. */
  lines?: number;
  /** A design group. Defaults to that of the enclosing card or panel. */
  options?: Partial<DesignContentBox>;
  children?: ReactNode;
}

/** Otherwise "27 KB" would read "KB 27", and a bracket at the end would move to the start. */
const isLatin = (text: ReactNode): boolean =>
  typeof text === 'string' && /[a-z]/i.test(text) && !/[\u0600-\u06ff]/.test(text);

/** Text styled by a design group. Renders nothing when empty. */
export function KivText({ look = 'text', lines, options, children }: KivTextProps) {
  if (!children) return null;
  const style = { ...(options && designStyle(options)), '--lines': lines } as CSSProperties;
  return (
    <span
      className={`${styles[look]} ${lines ? styles.cut : ''}`}
      style={style}
      dir={isLatin(children) ? 'ltr' : undefined}
    >
      {children}
    </span>
  );
}
