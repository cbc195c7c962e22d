export type Direction = 'left' | 'right' | 'up' | 'down';

export interface Drag {
  /** The offset from the start, in pixels. */
  x: number;
  y: number;
  seconds: number;
  /** The distance in a direction, or 0 if the pointer has moved mainly in another one. */
  towards: (direction: Direction) => number;
}

interface DragHandlers {
  /** Returning true stops following the pointer. */
  onMove?: (drag: Drag) => unknown;
  onRelease?: (drag: Drag) => void;
  /** The browser took over the pointer, usually to scroll. */
  onCancel?: () => void;
}

type PointerSample = Pick<PointerEvent, 'pointerId' | 'clientX' | 'clientY' | 'timeStamp'>;

/**
 * Follows a pointer from its `pointerdown` event until it is released. For touch, the element's
 * `touch-action` must leave the direction to the app, or the browser cancels the drag.
 */
export function followDrag(start: PointerSample, handlers: DragHandlers): void {
  const listeners = new AbortController();
  const handle = (event: PointerEvent) => {
    if (event.pointerId !== start.pointerId) return;
    const drag = measure(start, event);
    if (event.type === 'pointermove' && handlers.onMove?.(drag) !== true) return;
    listeners.abort();
    if (event.type === 'pointerup') handlers.onRelease?.(drag);
    if (event.type === 'pointercancel') handlers.onCancel?.();
  };
  for (const type of ['pointermove', 'pointerup', 'pointercancel'] as const)
    addEventListener(type, handle, { signal: listeners.signal });
}

function measure(start: PointerSample, now: PointerSample): Drag {
  const x = now.clientX - start.clientX;
  const y = now.clientY - start.clientY;
  const longest = Math.max(Math.abs(x), Math.abs(y));
  const towards = (direction: Direction) =>
    ({ left: -x, right: x, up: -y, down: y })[direction] === longest ? longest : 0;
  return { x, y, seconds: (now.timeStamp - start.timeStamp) / 1000, towards };
}
