import { Dialog } from '@base-ui/react/dialog';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './DialogCard.module.css';
import type { Overlay } from './openOverlay';
import { useOverlayRoot } from './useOverlayRoot';

interface DialogCardProps {
  title?: string;
  /** Names a dialog without a title, for those who can't see it. */
  label?: string;
  message?: ReactNode;
  /** In place of the card's own look. */
  className?: string;
  /** Without it, only going back closes the dialog. */
  overlay?: Overlay<never>;
  children?: ReactNode;
}

/** A card in the middle of the screen, over a shade. */
export function DialogCard(props: DialogCardProps) {
  const { title, label, message, className = styles.card, overlay, children } = props;
  const { popup } = useDesign();
  const { placeRef, place, root } = useOverlayRoot(overlay);
  return (
    <div ref={placeRef}>
      <Dialog.Root {...root}>
        <Dialog.Portal container={place}>
          <Dialog.Backdrop className={styles.backdrop} />
          <Dialog.Viewport className={styles.viewport}>
            <Dialog.Popup className={className} aria-label={label} style={designStyle(popup)}>
              {title && <Dialog.Title className={styles.title}>{title}</Dialog.Title>}
              {message && (
                <Dialog.Description className={styles.message} render={<div />}>
                  {message}
                </Dialog.Description>
              )}
              {children}
            </Dialog.Popup>
          </Dialog.Viewport>
        </Dialog.Portal>
      </Dialog.Root>
    </div>
  );
}
