import type { ReactNode } from 'react';
import { DesignContext } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { pageStack } from '@/core/router/kivRouter';

export interface Overlay<Result = unknown> {
  /** False while something else lies above. */
  isTop: () => boolean;
  /** Ends the promise that `openOverlay` gave. */
  close: (result?: Result) => void;
}

/**
 * Puts a sheet or a dialog over the page, in the look of its opener. Completes with what it is
 * closed with: nothing when the user goes back.
 */
export function openOverlay<Result>(
  design: Design,
  draw: (overlay: Overlay<Result>) => ReactNode,
): Promise<Result | undefined> {
  let closing = false;
  const isTop = () => pageStack.top === entry;
  // Going back takes a moment, in which a second tap must not close what lies below.
  const close = (result?: Result) => {
    if (closing || !isTop()) return;
    closing = true;
    pageStack.pop(result);
  };
  const view = <DesignContext value={design}>{draw({ isTop, close })}</DesignContext>;
  const closed = pageStack.openView(view, { overlay: true });
  const entry = pageStack.top;
  return closed as Promise<Result | undefined>;
}
