import type { PointerEvent as ReactPointerEvent } from 'react';
import { type Drag, followDrag } from './followDrag';

/**
 * Calls `onSwipe` when a finger drags inwards from the element's right edge. From the first move on,
 * the touch belongs to the swipe alone: no slide turns and no strip scrolls below the finger.
 */
export function followEdgeSwipe(down: ReactPointerEvent, onSwipe: () => void): void {
  const { right } = down.currentTarget.getBoundingClientRect();
  if (down.pointerType !== 'touch' || right - down.clientX >= 24) return;
  const { nativeEvent: start } = down;
  const touch = new AbortController();
  const options = { signal: touch.signal, capture: true, passive: false };
  const onFirstMove = ({ changedTouches }: TouchEvent) => {
    const { clientX, clientY } = changedTouches[0] ?? start;
    if (start.clientX - clientX > Math.abs(start.clientY - clientY)) takeOver(start, onSwipe);
    else touch.abort();
  };
  // Unlike `pointermove`, `touchmove` starts only when the finger's direction is clear. The listeners
  // are added for this touch alone, because the browser waits for them before it scrolls.
  addEventListener('touchmove', onFirstMove, { ...options, once: true });
  addEventListener('touchmove', (event) => event.cancelable && event.preventDefault(), options);
  for (const end of ['pointerup', 'pointerdown'])
    addEventListener(end, () => touch.abort(), options);
}

/** Ends the touch for all others, as the browser does when it starts to scroll. */
function takeOver(start: PointerEvent, onSwipe: () => void): void {
  const { target, pointerId } = start;
  target?.dispatchEvent(new PointerEvent('pointercancel', { pointerId, bubbles: true }));
  target?.dispatchEvent(new TouchEvent('touchcancel', { bubbles: true }));
  const swipe = (drag: Drag) => {
    const isFarEnough = drag.towards('left') >= 24;
    if (isFarEnough) onSwipe();
    return isFarEnough;
  };
  followDrag(start, { onMove: swipe, onRelease: swipe });
}
