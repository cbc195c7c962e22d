import { faFolderOpen } from '@fortawesome/free-solid-svg-icons';
import { KivIcon } from '@/components/image/KivIcon';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './EmptyText.module.css';

interface EmptyTextProps {
  /** Adds a picture above the text. */
  picture?: boolean;
  children?: string;
}

/** Shown instead of a list that has no items. */
export function EmptyText({ picture, children = 'مطلبی وجود ندارد' }: EmptyTextProps) {
  const { main } = useDesign();
  return (
    <p className={styles.empty} style={designStyle(main)}>
      {picture && <KivIcon icon={faFolderOpen} size={96} className={styles.picture} />}
      {children}
    </p>
  );
}
