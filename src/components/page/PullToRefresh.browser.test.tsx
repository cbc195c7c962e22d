/*
 * Checks with real swipes in a browser that a pull from the top calls the refresh callback, and
 * that one made further down the content does not.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { swipe } from '../testing/finger';
import { show } from '../testing/stage';
import { PullToRefresh } from './PullToRefresh';

const pull = (from: number, to: number) => swipe({ x: 200, y: from }, { x: 200, y: to });

test('a pull at the top refreshes and reports a failure; further down it only scrolls', async () => {
  const refresh = vi.fn(async () => false);
  show(
    <PullToRefresh onRefresh={refresh} style={{ height: 400 }}>
      <p style={{ height: 1600 }}>مطلب</p>
    </PullToRefresh>,
  );
  await expect.element(page.getByText('مطلب')).toBeVisible();
  await pull(100, 300);
  await expect.element(page.getByRole('alert')).toHaveTextContent('به‌روزرسانی انجام نشد');
  await expect.element(page.getByText('مطلب')).toBeVisible();
  // Scrolls the content up first, so `scrollTop` is above 0 and the next pull isn't followed; the
  // call count stays at 1.
  await pull(300, 50);
  await pull(100, 300);
  expect(refresh).toHaveBeenCalledTimes(1);
});
