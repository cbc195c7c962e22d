/*
 * Checks the contrast calculation, the correction of unreadable text colours, and its use by
 * designStyle. The first tables work on plain colour pairs. The last one takes groups from a real
 * design, once on a black page and once on a white card, to show that the same colour is corrected
 * or kept depending on the surface behind it.
 */
import { expect, test } from 'vitest';
import { defineSkeleton } from '@/skeletons/skeleton';
import { contrast, readable } from './contrast';
import type { Color } from './design';
import { designStyle } from './designStyle';
import { onSurface } from './surface';

const white = 0xffffffff;
const black = 0xff000000;

/** The order of the channels by strength, which stands in for the hue. */
const hue = (color: Color) =>
  [16, 8, 0].sort((a, b) => ((color >> a) & 0xff) - ((color >> b) & 0xff)).join();

// Translucent text counts as the colour it appears in: half-transparent black on white is a mid
// grey, so it gets about 4:1 and not 21:1.
test.each([
  ['black on white', black, white, 21],
  ['the lightest grey that passes AA', 0xff767676, white, 4.54],
  ['half-transparent black on white', 0x80000000, white, 4],
])('the contrast of %s', (_, text, background, ratio) => {
  expect(contrast(text, background)).toBeCloseTo(ratio, 1);
});

// The last column is the colour whose channel order the result must share. White on orange takes
// over the order of its background. Channels of equal strength keep their place in the sort, so
// all greys, black and white compare as equal.
test.each([
  ['turquoise on white', 0xff48d6d2, white, 0xff48d6d2],
  ['teal on dark teal', 0xff03899b, 0xff005864, 0xff03899b],
  ['purple on black', 0xff553772, black, 0xff553772],
  ['white on orange', white, 0xffff8800, 0xffff8800],
  ['light grey on white', 0xffcacaca, white, white],
  ['translucent black on black', 0xf2000000, black, black],
  ['mid grey on itself', 0xff777777, 0xff777777, white],
])('%s is corrected to just 4.5:1 and keeps a hue', (_, text, background, hueOf) => {
  const tone = readable(text, background);
  expect(contrast(tone, background)).toBeGreaterThanOrEqual(4.5);
  // The upper bound keeps the correction from going straight to black or white where a closer tone
  // is enough.
  expect(contrast(tone, background)).toBeLessThan(5);
  expect(hue(tone)).toBe(hue(hueOf));
});

// Less than 4.5:1 doesn't by itself cause a correction: white on orange, at about 2.4:1, is
// changed above, while 2.6:1 on cyan is kept.
test.each([
  ['white on cyan at 2.6:1', white, 0xff02afc5],
  ['translucent black on white', 0xf2000000, white],
])('%s is left alone', (_, text, background) => {
  expect(readable(text, background)).toBe(text);
});

const { design: dark } = defineSkeleton({ frame: { backgroundColor: black } });
/**
 * The same design as seen inside a white card, so only the surface differs between the paired rows
 * below.
 */
const onCard = onSurface(dark, white);

// A group's own background counts before the page. With a transparent one the black page shows
// through, and the dark title needs correcting.
test.each<[string, object, string, boolean]>([
  ['a dark title on the black page', dark.main, 'title', true],
  ['the same title in a white card', onCard.main, 'title', false],
  ['a turquoise form error on the black page', dark.field, 'error', false],
  ['the same error in a white card', onCard.field, 'error', true],
  ['a dark title on its own white card', dark.card, 'title', false],
  ['the same title on a transparent card', { ...dark.card, backgroundColor: 0 }, 'title', true],
  ['a white label on a turquoise button', dark.button, 'text', true],
  ['a white label on the purple accent', onCard.main, 'on-accent', false],
  ['a white slide caption on a white page', onCard.carouselSlider, 'title', false],
])('designStyle checks %s against what is behind it', (_, group, name, isCorrected) => {
  const colorOf = (values: object) => Reflect.get(designStyle(values), `--${name}-color`);
  // The group without its surface gives the uncorrected colour for comparison.
  const asDesigned = colorOf({ ...group, surfaceColor: undefined });
  expect(colorOf(group) !== asDesigned).toBe(isCorrected);
});
