/*
 * Pins how colours are read: integers stay, six digits become opaque, "#" and trailing spaces are
 * dropped, and other input gives 0.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { PanelColor } from './panelColor';

test.each([
  [0xff00ff00, 0xff00ff00],
  ['#FF0000FF', 0xff0000ff],
  ['ff0000ff ', 0xff0000ff],
  ['#ff0000', 0xffff0000],
  ['#transparent', 0],
  ['سرخ', 0],
  ['', 0],
  [null, 0],
  [undefined, 0],
])('parses the colour %s', (sent, colour) => {
  expect(v.parse(PanelColor, sent)).toBe(colour);
});
