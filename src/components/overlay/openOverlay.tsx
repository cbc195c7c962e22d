import type { ReactNode } from 'react';
import { DesignContext } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { onSurface } from '@/core/design/surface';
import { pageStack } from '@/core/router/kivRouter';

export interface Overlay<Result = unknown> {
  /** False while a page or another overlay covers this one. */
  isTop: () => boolean;
  /** Closes the overlay and resolves the promise of `openOverlay` with the result. */
  close: (result?: Result) => void;
}

/**
 * Opens a sheet or dialog over the page, with the given design. Resolves with the value passed to
 * `close`, or with undefined when the user goes back.
 */
export function openOverlay<Result>(
  design: Design,
  render: (overlay: Overlay<Result>) => ReactNode,
): Promise<Result | undefined> {
  let closing = false;
  const isTop = () => pageStack.top === entry;
  // Closing is asynchronous, so a double tap could otherwise close the page below as well.
  const close = (result?: Result) => {
    if (closing || !isTop()) return;
    closing = true;
    pageStack.pop(result);
  };
  const popupDesign = onSurface(design, design.popup.backgroundColor);
  const view = <DesignContext value={popupDesign}>{render({ isTop, close })}</DesignContext>;
  const closed = pageStack.openView(view, { overlay: true });
  const entry = pageStack.top;
  return closed as Promise<Result | undefined>;
}

/**
 * Opens an overlay whose code is loaded first. Does nothing if anything has opened or closed meanwhile:
 * the user has moved on, or the first half of a double tap has opened the same overlay.
 */
export async function openLazyOverlay<Code, Result>(
  design: Design,
  load: () => Promise<Code>,
  render: (code: Code, overlay: Overlay<Result>) => ReactNode,
): Promise<Result | undefined> {
  const { top } = pageStack;
  const code = await load();
  if (pageStack.top !== top) return undefined;
  return openOverlay<Result>(design, (overlay) => render(code, overlay));
}
