/*
 * Stores where and when the pointer went down, then judges the whole move once, when it goes up.
 */
import { type PointerEvent, useRef } from 'react';

type Side = 'left' | 'right';

/** The `SwipeDetector`: tells of quick sideways moves over the element that gets these handlers. */
export function useSwipe(onSwipe: (towards: Side) => void) {
  const start = useRef({ x: 0, y: 0, time: 0 });
  return {
    onPointerDown: ({ clientX: x, clientY: y, timeStamp: time }: PointerEvent) => {
      start.current = { x, y, time };
    },
    onPointerUp: ({ clientX, clientY, timeStamp }: PointerEvent) => {
      const way = clientX - start.current.x;
      const drift = Math.abs(clientY - start.current.y);
      const seconds = (timeStamp - start.current.time) / 1000;
      // A move of 120 pixels in 0.5 seconds is too slow at 240 per second; in 0.3 seconds it
      // reaches 400 and counts.
      if (Math.abs(way) < 100 || drift > 50 || Math.abs(way) / seconds < 300) return;
      onSwipe(way < 0 ? 'left' : 'right');
    },
  };
}
