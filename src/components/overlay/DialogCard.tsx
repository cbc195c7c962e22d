/*
 * Builds the modal frame that other dialogs fill with their own content. `useOverlayRoot` connects
 * the Base UI dialog to the overlay that owns it, and the card adds the title, message and
 * children in that order. It never closes itself with a result; buttons among the children do that
 * through their own overlay.
 */
import { Dialog } from '@base-ui/react/dialog';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './DialogCard.module.css';
import type { Overlay } from './openOverlay';
import { useOverlayRoot } from './useOverlayRoot';

interface DialogCardProps {
  /**
   * Left out of the card when empty; give a `label` then, so that the dialog still has a name.
   */
  title?: string;
  /** The accessible name of a dialog without a title. */
  label?: string;
  /**
   * Rendered in a `div` instead of the default paragraph, so it may contain block elements.
   */
  message?: ReactNode;
  /** Replaces the card's default styles. */
  className?: string;
  /** Without it, only the back button closes the dialog. */
  overlay?: Overlay<never>;
  children?: ReactNode;
}

/** A centred modal card over a backdrop. */
export function DialogCard(props: DialogCardProps) {
  const { title, label, message, className = styles.card, overlay, children } = props;
  const { popup } = useDesign();
  // The hook supplies the portal's container and the root's props; the wrapper below must carry
  // its ref.
  const { containerRef, container, root } = useOverlayRoot(overlay);
  return (
    <div ref={containerRef}>
      <Dialog.Root {...root}>
        <Dialog.Portal container={container}>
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
