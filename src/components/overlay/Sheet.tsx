import { Drawer } from '@base-ui/react/drawer';
import { type ReactNode, useId } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import type { Overlay } from './openOverlay';
import styles from './Sheet.module.css';
import { useOverlayRoot } from './useOverlayRoot';

interface SheetProps {
  /** The part of the screen that it takes at first; without it, it is as high as its content. */
  height?: number;
  /** Stays in place while the content scrolls. */
  header?: ReactNode;
  label?: string;
  overlay: Overlay<never>;
  children: ReactNode;
}

/** Rises from the bottom of the screen. A finger drags it higher, lower and away. */
export function Sheet({ height, header, label = 'گزینه‌ها', overlay, children }: SheetProps) {
  const { popup } = useDesign();
  const { placeRef, place, root } = useOverlayRoot(overlay);
  const viewTransitionName = useId();
  const heights = height ? { snapPoints: [0.25, height, 1], defaultSnapPoint: height } : {};
  return (
    <div ref={placeRef}>
      <Drawer.Root {...root} {...heights}>
        <Drawer.Portal container={place}>
          <Drawer.Backdrop className={styles.backdrop} />
          <Drawer.Viewport className={styles.viewport}>
            <Drawer.Popup
              className={styles.popup}
              aria-label={label}
              data-snaps={height && ''}
              style={{ ...designStyle(popup), viewTransitionName }}
            >
              <div className={styles.handle} />
              {header}
              <Drawer.Content className={styles.content}>{children}</Drawer.Content>
            </Drawer.Popup>
          </Drawer.Viewport>
        </Drawer.Portal>
      </Drawer.Root>
    </div>
  );
}
