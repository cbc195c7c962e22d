import { useState } from 'react';
import type { Overlay } from './openOverlay';
import { usePortalContainer } from './usePortalContainer';

interface Change {
  cancel: () => void;
}

/**
 * Connects a sheet's or dialog's open state to the page stack. Without `overlay`, only the back
 * button closes it.
 */
export function useOverlayRoot(overlay?: Overlay<never>) {
  const [containerRef, container] = usePortalContainer();
  const [dismissed, setDismissed] = useState(false);
  const root = {
    open: container !== undefined && !dismissed,
    onOpenChange: (_open: boolean, change: Change) =>
      overlay?.isTop() ? setDismissed(true) : change.cancel(),
    onOpenChangeComplete: (open: boolean) => open || overlay?.close(),
  };
  return { containerRef, container, root };
}
