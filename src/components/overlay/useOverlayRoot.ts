import { useState } from 'react';
import type { Overlay } from './openOverlay';
import { usePlace } from './usePlace';

interface Change {
  cancel: () => void;
}

/** What a sheet or a dialog is opened and closed by. Without `overlay` only going back closes it. */
export function useOverlayRoot(overlay?: Overlay<never>) {
  const [placeRef, place] = usePlace();
  const [left, leave] = useState(false);
  const root = {
    open: place !== undefined && !left,
    onOpenChange: (_open: boolean, change: Change) =>
      overlay?.isTop() ? leave(true) : change.cancel(),
    onOpenChangeComplete: (open: boolean) => open || overlay?.close(),
  };
  return { placeRef, place, root };
}
