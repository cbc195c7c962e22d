/*
 * Builds SVG pictures as plain strings. A `Scene` takes a canvas and returns markup made with the
 * shape helpers, and `picture` wraps that in the svg element, over the sky. Scenes may refer to
 * the ids `glow`, `mist` and `soft`, which exist because `picture` defines them. Random values
 * come from the canvas's one source, so an added, removed or moved draw changes what is drawn
 * after it.
 */
import type { Random } from '../content/random.ts';

/** The input of a scene: its size, its palette and a seeded random source. */
export interface Canvas {
  width: number;
  height: number;
  colours: Palette;
  random: Random;
}

export interface Palette {
  /** Top, middle and bottom of the sky. */
  sky: [string, string, string];
  light: string;
  /** From far to near. */
  layers: [string, string, string, string];
  accent: string;
}

export type Scene = (canvas: Canvas) => string;

/** A random number from `low` to `high`. */
export const between = (random: Random, low: number, high: number): number =>
  low + (random.below(1000) / 1000) * (high - low);

/**
 * Calls `draw` in order from index 0, which keeps random draws repeatable. A count of 0 gives an
 * empty string.
 */
export const times = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * `more` goes into the tag as it is, for example `rx="8"`, so it must be valid attribute text.
 */
export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more = '',
): string => `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = ''): string =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, colour: string, width: number, more = ''): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/**
 * In a transform such as `translate(...) scale(...)` the content is scaled around the origin first
 * and then moved.
 */
export const group = (transform: string, content: string): string =>
  `<g transform="${transform}">${content}</g>`;

/** A sun or moon with its glow. */
export const sun = ({ colours }: Canvas, x: number, y: number, radius: number): string =>
  circle(x, y, radius * 5, 'url(#glow)') + circle(x, y, radius, colours.light);

/**
 * Keeps to the upper 60% of the picture: at a height of 800, y stays below 480.
 */
export const stars = ({ width, height, random }: Canvas, count: number): string =>
  times(count, () =>
    circle(
      random.below(width),
      random.below(height * 0.6),
      between(random, 0.8, 2.6),
      '#fff',
      0.75,
    ),
  );

/** Ground whose upper edge is a curve through random points around `top`. */
export function ridge(canvas: Canvas, top: number, swing: number, fill: string, steps = 6): string {
  const { width, height, random } = canvas;
  const step = width / steps;
  // Starts one step to the left of the picture, so that the side of the shape stays out of view.
  let edge = `M${-step} ${height} L${-step} ${top}`;
  let y = top;
  // With a width of 1200 and 6 steps, x runs from -200 to 1200 and the last curve ends at 1400,
  // one step past the right edge.
  for (let x = -step; x < width + step; x += step) {
    const next = top + between(random, -swing, swing);
    // Both control points lie halfway across, one at the old height and one at the new. The curve
    // is therefore level at both ends, and neighbouring pieces join without a kink.
    edge += ` C${x + step / 2} ${y} ${x + step / 2} ${next} ${x + step} ${next}`;
    y = next;
  }
  return path(`${edge} V${height} Z`, fill);
}

export function picture({ width, height, colours }: Canvas, content: string): string {
  // The three colours sit at offsets 0, 0.45 and 0.9.
  const stops = colours.sky
    .map((colour, index) => `<stop offset="${index * 0.45}" stop-color="${colour}"/>`)
    .join('');
  // The sky rectangle comes before the content because SVG paints in document order.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <defs>
      <linearGradient id="sky" x2="0" y2="1">${stops}</linearGradient>
      <radialGradient id="glow">
        <stop offset="0" stop-color="${colours.light}" stop-opacity=".55"/>
        <stop offset="1" stop-color="${colours.light}" stop-opacity="0"/>
      </radialGradient>
      <linearGradient id="mist" x2="0" y2="1">
        <stop offset="0" stop-color="${colours.sky[2]}" stop-opacity="0"/>
        <stop offset="1" stop-color="${colours.sky[2]}" stop-opacity=".6"/>
      </linearGradient>
      <filter id="soft"><feGaussianBlur stdDeviation="14"/></filter>
    </defs>
    ${rect(0, 0, width, height, 'url(#sky)')}${content}</svg>`;
}
