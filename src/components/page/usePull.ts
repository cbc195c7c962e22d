import { type PointerEvent, type UIEvent, useRef } from 'react';
import { type Drag, followDrag } from '../input/followDrag';

/**
 * Detects a downward pull at the top of a scroller. The indicator gets the distance in pixels as
 * `--pull`, without a render. The scroller's `data-top` selects its `touch-action`.
 */
export function usePull(threshold: number, onPulled: () => void) {
  const indicator = useRef<HTMLDivElement>(null);
  const show = (pixels: number) => indicator.current?.style.setProperty('--pull', String(pixels));
  const distance = (drag: Drag) => Math.min(drag.towards('down') / 2, threshold * 2);
  const scroller = {
    'data-top': true,
    onScroll: ({ currentTarget }: UIEvent<HTMLElement>) => {
      currentTarget.dataset.top = String(currentTarget.scrollTop <= 0);
    },
    onPointerDown: (event: PointerEvent) => {
      if (event.pointerType !== 'touch' || event.currentTarget.scrollTop > 0) return;
      followDrag(event, {
        onMove: (drag) => show(distance(drag)),
        onRelease: (drag) => {
          show(0);
          if (distance(drag) >= threshold) onPulled();
        },
        onCancel: () => show(0),
      });
    },
  };
  return { indicator, scroller };
}
