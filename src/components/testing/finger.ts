import { cdp } from 'vitest/browser';

interface Point {
  x: number;
  y: number;
}

type Touch = 'touchStart' | 'touchMove' | 'touchEnd';

/** Real touches, as the browser gets them from a screen. */
export async function touch(type: Touch, ...touchPoints: Point[]): Promise<void> {
  const session = cdp() as unknown as { send(method: string, params: object): Promise<void> };
  await session.send('Input.dispatchTouchEvent', { type, touchPoints });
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
  }
}

export async function swipe(from: Point, to: Point): Promise<void> {
  await drag(from, to);
  await touch('touchEnd');
}
