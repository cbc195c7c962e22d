import { cdp } from 'vitest/browser';

interface Point {
  x: number;
  y: number;
}

type Touch = 'touchStart' | 'touchMove' | 'touchEnd';

/** Real touches, as the browser gets them from a screen. */
export async function touch(type: Touch, ...touchPoints: Point[]): Promise<void> {
  const session = cdp() as unknown as { send(method: string, params: object): Promise<void> };
  await session.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints.map(onScreen) });
}

/** Tests run in a frame, which is drawn smaller where the window is too low for it. */
function onScreen({ x, y }: Point): Point {
  const frame = (frameElement as Element).getBoundingClientRect();
  const scale = frame.width / innerWidth;
  return { x: frame.x + x * scale, y: frame.y + y * scale };
}

/** Moves a finger from one point to another, and leaves it there. */
export async function drag(from: Point, to: Point): Promise<void> {
  await touch('touchStart', from);
  const steps = 12;
  for (let step = 1; step <= steps; step++) {
    const part = step / steps;
    const x = from.x + (to.x - from.x) * part;
    const y = from.y + (to.y - from.y) * part;
    await touch('touchMove', { x, y });
    await new Promise(requestAnimationFrame);
  }
}

export async function swipe(from: Point, to: Point): Promise<void> {
  await drag(from, to);
  await touch('touchEnd');
}
