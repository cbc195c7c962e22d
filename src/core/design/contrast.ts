import type { Color } from './design';

const black = 0xff000000;
const white = 0xffffffff;

/** Text below this contrast ratio is corrected. Weak but legible colours stay as designed. */
export const unreadableBelow = 2.5;
/** The ratio that corrected text gets: WCAG level AA. */
const targetRatio = 4.5;
/** The number of tones between a colour and black or white. */
const toneSteps = 50;

const channels = (color: Color) => [16, 8, 0].map((shift) => (color >> shift) & 0xff);

/** Paints `top` over an opaque colour, by default with its own alpha. The result is opaque. */
export function blend(top: Color, bottom: Color, alpha = (top >>> 24) / 255): Color {
  const below = channels(bottom);
  return channels(top).reduce(
    (color, value, index) =>
      color * 256 + Math.round(value * alpha + (below[index] as number) * (1 - alpha)),
    0xff,
  );
}

/** WCAG relative luminance. */
function luminance(color: Color): number {
  const [red = 0, green = 0, blue = 0] = channels(color).map((value) =>
    value <= 10 ? value / 3295 : ((value / 255 + 0.055) / 1.055) ** 2.4,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The WCAG contrast ratio, from 1 to 21, of text on an opaque background. */
export function contrast(text: Color, background: Color): number {
  const ratio = (luminance(blend(text, background)) + 0.05) / (luminance(background) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

/**
 * Returns `text` if it is legible on the opaque `background`, otherwise the nearest darker or
 * lighter tone that is. White, grey and black have no hue to keep, so they take the background's.
 */
export function readable(text: Color, background: Color): Color {
  if (contrast(text, background) >= unreadableBelow) return text;
  const start = new Set(channels(text)).size === 1 ? background : text;
  // One of the two always reaches the target ratio.
  const extreme = contrast(black, background) > contrast(white, background) ? black : white;
  const tone = (step: number) => blend(extreme, start, step / toneSteps);
  // A binary search: this runs during a render, for every text colour of every card.
  let [tooWeak, enough] = [-1, toneSteps];
  while (enough - tooWeak > 1) {
    const middle = Math.floor((tooWeak + enough) / 2);
    if (contrast(tone(middle), background) >= targetRatio) enough = middle;
    else tooWeak = middle;
  }
  return tone(enough);
}
