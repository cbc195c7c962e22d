import { cdp } from 'vitest/browser';

interface Point {
  x: number;
  y: number;
}

type Touch = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';

/** Real touches, as the browser gets them from a screen. */
export const touch = (type: Touch, ...points: Point[]): Promise<void> =>
  touchAt(Date.now(), type, ...points);

async function touchAt(time: number, type: Touch, ...points: Point[]): Promise<void> {
  const session = cdp() as unknown as { send(method: string, params: object): Promise<void> };
  const event = { type, touchPoints: points.map(onScreen), timestamp: time / 1000 };
  await session.send('Input.dispatchTouchEvent', event);
}

/** Tests run in a frame, which is drawn smaller where the window is too low for it. */
function onScreen({ x, y }: Point): Point {
  const frame = (frameElement as Element).getBoundingClientRect();
  const scale = frame.width / innerWidth;
  return { x: frame.x + x * scale, y: frame.y + y * scale };
}

/** Milliseconds from step to step, by the events' own clock: a busy machine slows no finger. */
const pace = 12;

/** Moves a finger from one point to another, and leaves it there. Gives the time of its arrival. */
export async function drag(from: Point, to: Point): Promise<number> {
  const start = Date.now();
  await touchAt(start, 'touchStart', from);
  const steps = 12;
  for (let step = 1; step <= steps; step++) {
    const part = step / steps;
    const x = from.x + (to.x - from.x) * part;
    const y = from.y + (to.y - from.y) * part;
    await touchAt(start + step * pace, 'touchMove', { x, y });
    await new Promise(requestAnimationFrame);
  }
  return start + steps * pace;
}

export async function swipe(from: Point, to: Point): Promise<void> {
  const arrival = await drag(from, to);
  await touchAt(arrival + pace, 'touchEnd');
}
