import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './RetryLine.module.css';

/** A failure that leaves the rest of the page readable, with its retry in the same line. */
export function RetryLine({ children, onRetry }: { children: string; onRetry: () => void }) {
  const { errorIndicator } = useDesign();
  return (
    <button
      type="button"
      className={styles.line}
      style={designStyle(errorIndicator)}
      onClick={onRetry}
    >
      {children} <b>تلاش دوباره</b>
    </button>
  );
}
