import { type PointerEvent, type UIEvent, useRef } from 'react';

/**
 * Follows a finger that pulls a scroller down at its top. The distance goes to the indicator as
 * `--pull`, in pixels and without a redraw; the scroller's `data-top` tells its style sheet when to leave such a
 * touch to us.
 */
export function usePull(enough: number, onPulled: () => void) {
  const indicator = useRef<HTMLDivElement>(null);
  const start = useRef<{ x: number; y: number }>(undefined);
  const distance = useRef(0);

  const pullTo = (pixels: number) => {
    if (pixels === distance.current) return;
    distance.current = pixels;
    indicator.current?.style.setProperty('--pull', String(pixels));
  };
  const letGo = () => {
    start.current = undefined;
    pullTo(0);
  };
  const scroller = {
    'data-top': true,
    onScroll: ({ currentTarget }: UIEvent<HTMLElement>) => {
      currentTarget.dataset.top = String(currentTarget.scrollTop <= 0);
    },
    onPointerDown: ({ currentTarget, pointerType, clientX, clientY }: PointerEvent) => {
      const ready = pointerType === 'touch' && currentTarget.scrollTop <= 0;
      start.current = ready ? { x: clientX, y: clientY } : undefined;
    },
    onPointerMove: ({ clientX, clientY }: PointerEvent) => {
      if (!start.current) return;
      const down = clientY - start.current.y;
      const downwards = down > Math.abs(clientX - start.current.x);
      pullTo(downwards ? Math.min(down / 2, enough * 2) : 0);
    },
    onPointerUp: () => {
      if (distance.current >= enough) onPulled();
      letGo();
    },
    onPointerCancel: letGo,
  };
  return { indicator, scroller };
}
