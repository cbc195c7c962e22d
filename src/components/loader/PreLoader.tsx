/*
 * Draws a loading indicator whose look is chosen by the design, and announces it to screen readers
 * as a status.
 */
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './PreLoader.module.css';

/** The page's loading animation, styled by `Design.progressIndicator`. */
export function PreLoader({ padding = 10 }: { padding?: number }) {
  // `loader` is used as a class name in the CSS module, so each possible value needs a class
  // there.
  const { loader, progressIndicator } = useDesign();
  return (
    <span className={styles.loader} style={{ padding }} role="status" aria-label="در حال بارگذاری">
      <span className={styles[loader]} style={designStyle(progressIndicator)}>
        <i />
        <i />
        <i />
        <i />
      </span>
    </span>
  );
}
