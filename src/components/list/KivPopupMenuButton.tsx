import { Menu } from '@base-ui/react/menu';
import { faEllipsisVertical } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { KivIconButton } from '../button/KivIconButton';
import styles from './KivPopupMenuButton.module.css';

export interface KivPopupMenuItem {
  label: string;
  onTap: () => void;
}

interface KivPopupMenuButtonProps {
  /** The button's accessible name, e.g. "گزینه‌های آهنگ". */
  label: string;
  items: KivPopupMenuItem[];
}

/** A three-dot button that opens an action menu. */
export function KivPopupMenuButton({ label, items }: KivPopupMenuButtonProps) {
  const { popup } = useDesign();
  return (
    <Menu.Root>
      <Menu.Trigger render={<KivIconButton icon={faEllipsisVertical} label={label} />} />
      <Menu.Portal>
        <Menu.Positioner className={styles.place} sideOffset={-8} align="end">
          <Menu.Popup className={styles.menu} style={designStyle(popup)}>
            {items.map(({ label, onTap }) => (
              <Menu.Item key={label} className={styles.item} onClick={onTap}>
                {label}
              </Menu.Item>
            ))}
          </Menu.Popup>
        </Menu.Positioner>
      </Menu.Portal>
    </Menu.Root>
  );
}
