import { KivText } from '@/components/card/KivText';
import { useDesign } from '@/core/design/DesignContext';
import styles from './EmptyText.module.css';

/** Shown instead of a list that has no items. */
export function EmptyText({ children = 'مطلبی وجود ندارد' }: { children?: string }) {
  const { main } = useDesign();
  return (
    <div className={styles.empty}>
      <KivText look="title" options={main}>
        {children}
      </KivText>
    </div>
  );
}
