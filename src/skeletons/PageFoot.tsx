import { keepSnackBarsAbove } from '@/components/status/keepSnackBarsAbove';
import styles from './PageFoot.module.css';
import type { ParentProps } from './Parent';

type PageFootProps = Pick<ParentProps, 'floatingButton' | 'bottomBar' | 'barWhileTyping'>;

/** The bottom bar of a page with the floating button above it. Snack bars appear above both. */
export function PageFoot({ floatingButton, bottomBar, barWhileTyping }: PageFootProps) {
  return (
    <div className={styles.foot}>
      <div ref={keepSnackBarsAbove} className={styles.floating}>
        {floatingButton}
      </div>
      <div ref={keepSnackBarsAbove} className={styles.bar} data-while-typing={barWhileTyping}>
        {bottomBar}
      </div>
    </div>
  );
}
