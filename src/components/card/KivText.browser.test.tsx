/*
 * Checks text direction by measuring where the characters of a Latin text end up in a real
 * browser.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '../testing/stage';
import { KivText } from './KivText';

test('a Latin text runs from left to right, aligned with the Persian texts', async () => {
  show(<KivText>27 KB</KivText>);
  const text = page.getByText('27 KB');
  await expect.element(text).toBeVisible();
  // Measures the characters from `start` up to but excluding `end`: 0 to 2 is "27", 3 to 5 is
  // "KB".
  const boxOf = (start: number, end: number) => {
    const range = document.createRange();
    range.setStart(text.element().firstChild as Node, start);
    range.setEnd(text.element().firstChild as Node, end);
    return range.getBoundingClientRect();
  };
  expect(boxOf(0, 2).right).toBeLessThan(boxOf(3, 5).left);
  // Zero digits of precision tolerate a difference below half a pixel.
  expect(boxOf(3, 5).right).toBeCloseTo(text.element().getBoundingClientRect().right, 0);
});
