import { type TouchEvent, useRef } from 'react';

type PanelTouch = TouchEvent<HTMLElement>;

/** How far a finger must have pushed, in pixels. */
const enough = 64;

/** Lets a panel follow a finger towards the right edge, and tells when it is let go far enough. */
export function usePushAway(onPushedAway: () => void) {
  const start = useRef({ x: 0, y: 0 });
  const wayOf = ({ changedTouches: { 0: finger } }: PanelTouch) => {
    if (!finger) return 0;
    const way = finger.clientX - start.current.x;
    return way > Math.abs(finger.clientY - start.current.y) ? way : 0;
  };
  const moveTo = ({ currentTarget }: PanelTouch, way: number) => {
    currentTarget.style.translate = way ? `${way}px` : '';
  };
  return {
    onTouchStart: ({ changedTouches: { 0: finger } }: PanelTouch) => {
      if (finger) start.current = { x: finger.clientX, y: finger.clientY };
    },
    onTouchMove: (event: PanelTouch) => moveTo(event, wayOf(event)),
    onTouchEnd: (event: PanelTouch) => (wayOf(event) >= enough ? onPushedAway() : moveTo(event, 0)),
    onTouchCancel: (event: PanelTouch) => moveTo(event, 0),
  };
}
