import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './EmptyText.module.css';

/** Shown instead of a list that has no items. */
export function EmptyText({ children = 'مطلبی وجود ندارد' }: { children?: string }) {
  const { main } = useDesign();
  return (
    <p className={styles.empty} style={designStyle(main)}>
      {children}
    </p>
  );
}
