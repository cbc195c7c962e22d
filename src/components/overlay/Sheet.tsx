import { Drawer } from '@base-ui/react/drawer';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import type { Overlay } from './openOverlay';
import styles from './Sheet.module.css';
import { useOverlayRoot } from './useOverlayRoot';

interface SheetProps {
  /** The initial height as a fraction of the screen. Defaults to the content's height. */
  height?: number;
  /** Stays in place while the content scrolls. */
  header?: ReactNode;
  label?: string;
  overlay: Overlay<never>;
  children: ReactNode;
}

/** A bottom sheet that can be dragged between snap points or swiped away. */
export function Sheet({ height, header, label = 'گزینه‌ها', overlay, children }: SheetProps) {
  const { popup } = useDesign();
  const { containerRef, container, root } = useOverlayRoot(overlay);
  const heights = height ? { snapPoints: [0.25, height, 1], defaultSnapPoint: height } : {};
  return (
    <div ref={containerRef}>
      <Drawer.Root {...root} {...heights}>
        <Drawer.Portal container={container}>
          <Drawer.Backdrop className={styles.backdrop} />
          <Drawer.Viewport className={styles.viewport}>
            <Drawer.Popup
              className={styles.popup}
              aria-label={label}
              data-snaps={height && ''}
              style={designStyle(popup)}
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
