import { type RefCallback, useState } from 'react';
import type { Overlay } from './openOverlay';

interface Change {
  cancel: () => void;
}

/**
 * What the root of a sheet or a dialog needs, and the place that it is drawn in: within its own
 * entry of the page stack, so that both are hidden together. Without `overlay` only going back
 * closes it.
 */
export function useOverlayRoot(overlay?: Overlay<never>) {
  const [place, setPlace] = useState<HTMLElement>();
  const [left, leave] = useState(false);
  // Kept while it is hidden, or the content would be made anew.
  const placeRef: RefCallback<HTMLElement> = (element) => {
    if (element) setPlace(element);
  };
  const root = {
    open: place !== undefined && !left,
    onOpenChange: (_open: boolean, change: Change) =>
      overlay?.isTop() ? leave(true) : change.cancel(),
    onOpenChangeComplete: (open: boolean) => open || overlay?.close(),
  };
  return { placeRef, place, root };
}
