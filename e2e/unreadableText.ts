/*
 * Finds text that is hard to read by comparing its colour with what is painted behind it.
 * `sampleTexts` runs in the browser and returns plain data, since only serialisable values cross
 * back. The Node side then folds the layers into one background with `paint` and measures the
 * contrast.
 */
import type { Page } from 'playwright-core';
import { blend, contrast, unreadableBelow } from '../src/core/design/contrast.ts';

interface TextSample {
  text: string;
  color: number;
  /** What is painted behind the text, bottom first. `null` is a picture or a gradient. */
  layers: (number | null)[];
}

/**
 * Describes every text on the screen whose contrast is too low.
 * Skips text on pictures, disabled controls and icon fonts.
 */
export async function unreadableText(page: Page): Promise<string[]> {
  const found = (await page.evaluate(sampleTexts)).flatMap(({ text, color, layers }) => {
    // Starts from opaque white, the canvas a browser shows where nothing is painted.
    const background = layers.reduce(paint, 0xffffffff);
    if (background === null || contrast(color, background) >= unreadableBelow) return [];
    return `"${text}" is unreadable: ${color.toString(16)} on ${background.toString(16)}`;
  });
  return [...new Set(found)];
}

/**
 * `null` means the background is unknown. An opaque layer hides a picture and makes it known
 * again; a translucent one leaves it unknown.
 */
function paint(below: number | null, layer: number | null): number | null {
  if (layer === null) return null;
  if (below === null) return layer >>> 24 === 0xff ? layer : null;
  return blend(layer, below);
}

/** Runs in the page, so it can't use anything outside itself. */
function sampleTexts(): TextSample[] {
  // Packs a CSS colour as ARGB: `rgb(255, 0, 0)` gives the bytes 255, 255, 0, 0, so 0xffff0000.
  // `color(...)` has channels from 0 to 1, hence the scale. Multiplying instead of shifting keeps
  // the number positive.
  const parse = (css: string) => {
    const [red = 0, green = 0, blue = 0, alpha = 1] = css.match(/[\d.]+/g)?.map(Number) ?? [];
    const scale = css.startsWith('color(') ? 255 : 1;
    const bytes = [alpha * 255, red * scale, green * scale, blue * scale];
    return bytes.reduce((color, byte) => color * 256 + Math.round(byte), 0);
  };
  const boxes = [...document.body.querySelectorAll('*')]
    .filter((element) => element.checkVisibility({ visibilityProperty: true }))
    .map((element) => {
      const style = getComputedStyle(element);
      const isPicture = element.matches('img, video') || style.backgroundImage !== 'none';
      const layer = isPicture ? null : parse(style.backgroundColor);
      return { element, style, layer, rect: element.getBoundingClientRect() };
    });
  const painted = boxes.filter(({ layer }) => layer !== 0);
  return boxes.flatMap(({ element, style, rect }) => {
    // Only the element's own text nodes count, so nested text is judged once, with its own colour.
    const nodes = [...element.childNodes].filter((node) => node instanceof Text);
    const text = nodes.map(({ data }) => data).join('');
    if (!text.trim() || element.closest(':disabled, [aria-disabled="true"], [aria-hidden="true"]'))
      return [];
    const [x, y] = [rect.x + rect.width / 2, rect.y + rect.height / 2];
    // Tests the centre of the element. The filter keeps document order, which gives the layers
    // bottom first.
    const behind = painted.filter(({ element: other, rect: box, style: { zIndex } }) => {
      const overlaps = box.left <= x && x <= box.right && box.top <= y && y <= box.bottom;
      const precedes = element.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_PRECEDING;
      return other.contains(element) || (overlaps && (precedes || Number(zIndex) < 0));
    });
    const layers = behind.map(({ layer }) => layer);
    return { text: text.trim().slice(0, 30), color: parse(style.color), layers };
  });
}
