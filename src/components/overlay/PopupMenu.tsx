/*
 * Shows a menu anchored to a button and reports the choice by closing its overlay with the chosen
 * item. `useOverlayRoot` ties the menu to that overlay, so the menu keeps no open state here.
 */
import { Menu } from '@base-ui/react/menu';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import type { Overlay } from './openOverlay';
import styles from './PopupMenu.module.css';
import { useOverlayRoot } from './useOverlayRoot';

export interface KivPopupMenuItem {
  /**
   * Also the React key, so it must be unique within a menu.
   */
  label: string;
  /**
   * Not called by the menu itself, which only hands the item to `overlay.close`.
   */
  onTap: () => void;
}

interface PopupMenuProps {
  /** The button that opened the menu. It gets the focus back. */
  anchor: HTMLElement;
  items: KivPopupMenuItem[];
  overlay: Overlay<KivPopupMenuItem>;
}

/** An action menu beside the button that opened it. */
export function PopupMenu({ anchor, items, overlay }: PopupMenuProps) {
  const { popup } = useDesign();
  const { containerRef, container, root } = useOverlayRoot(overlay);
  // The negative offset makes the menu overlap its button by 8 pixels.
  return (
    <div ref={containerRef}>
      <Menu.Root {...root}>
        <Menu.Portal container={container}>
          <Menu.Positioner anchor={anchor} sideOffset={-8} align="end">
            <Menu.Popup
              className={styles.menu}
              style={designStyle(popup)}
              finalFocus={() => anchor}
            >
              {items.map((item) => (
                <Menu.Item
                  key={item.label}
                  className={styles.item}
                  onClick={() => overlay.close(item)}
                >
                  {item.label}
                </Menu.Item>
              ))}
            </Menu.Popup>
          </Menu.Positioner>
        </Menu.Portal>
      </Menu.Root>
    </div>
  );
}
