import { Menu } from '@base-ui/react/menu';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './PopupMenu.module.css';

export interface KivPopupMenuItem {
  label: string;
  onTap: () => void;
}

interface PopupMenuProps {
  /** The button that opened the menu. It gets the focus back. */
  anchor: HTMLElement;
  items: KivPopupMenuItem[];
  onClosed: () => void;
}

/** An action menu that is open from the moment it is mounted. */
export default function PopupMenu({ anchor, items, onClosed }: PopupMenuProps) {
  const { popup } = useDesign();
  return (
    <Menu.Root defaultOpen onOpenChangeComplete={(open) => open || onClosed()}>
      <Menu.Portal>
        <Menu.Positioner className={styles.place} anchor={anchor} sideOffset={-8} align="end">
          <Menu.Popup className={styles.menu} style={designStyle(popup)} finalFocus={() => anchor}>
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
