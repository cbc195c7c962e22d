/*
 * Splits bodies of about 70,000 characters and parses each piece by itself, to show that no text
 * is lost and every piece keeps its wrappers.
 */
import { expect, test } from 'vitest';
import { splitHtml } from './splitHtml';

const lines = (form: string) =>
  Array.from({ length: 400 }, (_, line) => form.replace('…', `${line} &lt; ${'متن '.repeat(40)}`));

const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html').body;

test.each([
  ['side by side', '…', '<p>…</p>', 'p'],
  ['in one wrapper', '<div dir="ltr">…</div>', '<p>…</p>', '[dir=ltr] > p'],
  ['in nested wrappers', '<section><font size="4">…</font></section>', '…<br>', 'section > [size]'],
])(
  'a long body with its lines %s is split, and keeps its text and look',
  (_, outer, line, look) => {
    const html = outer.replace('…', () => lines(line).join(''));
    const pieces = splitHtml(html).map(parse);
    // Above the 6000 of `splitHtml`, because a piece ends only after the line that exceeds it,
    // here about 175 characters long.
    expect(Math.max(...pieces.map(({ innerHTML }) => innerHTML.length))).toBeLessThan(7000);
    expect(pieces.map(({ textContent }) => textContent).join('')).toBe(parse(html).textContent);
    expect(pieces.filter((piece) => !piece.querySelector(look))).toEqual([]);
  },
);
