/*
 * Runs a countdown on the real clock and counts its end calls.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '../testing/stage';
import { KivSimpleTimer } from './KivSimpleTimer';

test('a countdown calls onEnd once, also if its time passed before it was rendered', async () => {
  const onEnd = vi.fn();
  show(<KivSimpleTimer end={Date.now() + 1500} onEnd={onEnd} />);
  // A remainder of 1.5 s is rounded up to 2.
  await expect.element(page.getByText('۰۰ : ۰۰ : ۰۲')).toBeVisible();
  await expect.element(page.getByText('۰۰ : ۰۰ : ۰۰')).toBeVisible();
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The new key gives this timer fresh state instead of that of the ended one.
  show(<KivSimpleTimer key="late" end={Date.now() - 5500} onEnd={onEnd} />);
  // Waiting longer than one second would reveal a repeated call.
  await new Promise((rest) => setTimeout(rest, 1200));
  expect(onEnd).toHaveBeenCalledTimes(2);
});
