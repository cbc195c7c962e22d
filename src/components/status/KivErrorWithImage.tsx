import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivImageAssets } from '../image/KivImage';
import styles from './KivErrorWithImage.module.css';

interface KivErrorWithImageProps {
  message?: string;
  /** A second line below the message. */
  reason?: string;
  /** Without it there is no retry button, e.g. for an empty list. */
  onRetry?: () => void;
}

/** The error or empty state of a page or section. */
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
