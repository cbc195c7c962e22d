import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivImageAssets } from '../image/KivImage';
import styles from './KivErrorWithImage.module.css';

interface KivErrorWithImageProps {
  message?: string;
  /** Stands under the message. */
  reason?: string;
  /** Without it there is nothing to try again, as for an empty list. */
  onRetry?: () => void;
}

/** Stands where content would: tells that it couldn't be had, or that there is none. */
export function KivErrorWithImage({ message, reason, onRetry }: KivErrorWithImageProps) {
  const { errorIndicator } = useDesign();
  return (
    <div className={styles.error} style={designStyle(errorIndicator)} role="status">
      <KivImageAssets src={errorIndicator.image} width={128} height={96} />
      {message && <p className={styles.message}>{message}</p>}
      {reason && <p className={styles.message}>{reason}</p>}
      {onRetry && (
        <button type="button" className={styles.retry} onClick={onRetry}>
          تلاش دوباره
        </button>
      )}
    </div>
  );
}
