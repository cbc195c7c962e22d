/*
 * Pins the text for 90,061 s (one day, hour, minute and second), just under a day, and zero.
 */
import { expect, test } from 'vitest';
import { remainingTime } from './remainingTime';

test.each([
  [90_061, '۱ - ۰۱ : ۰۱ : ۰۱'],
  [86_399, '۲۳ : ۵۹ : ۵۹'],
  [0, '۰۰ : ۰۰ : ۰۰'],
])('%i seconds are formatted as %s', (seconds, text) => {
  expect(remainingTime(seconds)).toBe(text);
});
