import { cdp } from 'vitest/browser';

interface Point {
  x: number;
  y: number;
}

type Touch = 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel';

/** Dispatches a real touch event through the DevTools protocol. */
export const touch = (type: Touch, ...points: Point[]): Promise<void> =>
  touchAt(Date.now(), type, ...points);

async function touchAt(time: number, type: Touch, ...points: Point[]): Promise<void> {
  const session = cdp() as unknown as { send(method: string, params: object): Promise<void> };
  const event = { type, touchPoints: points.map(onScreen), timestamp: time / 1000 };
  await session.send('Input.dispatchTouchEvent', event);
}

/** Converts to window coordinates: tests run in an iframe that may be scaled down. */
function onScreen({ x, y }: Point): Point {
  const frame = (frameElement as Element).getBoundingClientRect();
  const scale = frame.width / innerWidth;
  return { x: frame.x + x * scale, y: frame.y + y * scale };
}

/** Milliseconds between moves. Explicit timestamps keep the speed constant on a busy machine. */
const pace = 12;

/** Drags from one point to another without releasing. Returns the time of the last move. */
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

/** Explicit timestamps keep the two taps 200 ms apart on a busy machine. */
export async function doubleTap(at: Point): Promise<void> {
  const start = Date.now();
  for (const time of [start, start + 200]) {
    await touchAt(time, 'touchStart', at);
    await touchAt(time + pace, 'touchEnd');
  }
}
