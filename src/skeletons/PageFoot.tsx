import type { ReactNode } from 'react';
import { keepSnackBarsAbove } from '@/components/status/keepSnackBarsAbove';
import styles from './PageFoot.module.css';

interface PageFootProps {
  floatingButton?: ReactNode;
  bottomBar?: ReactNode;
}

/** The bottom bar of a page with the floating button above it. Snack bars appear above both. */
export function PageFoot({ floatingButton, bottomBar }: PageFootProps) {
  return (
    <div className={styles.foot}>
      <div ref={keepSnackBarsAbove} className={styles.floating}>
        {floatingButton}
      </div>
      <div ref={keepSnackBarsAbove} className={styles.bar}>
        {bottomBar}
      </div>
    </div>
  );
}
