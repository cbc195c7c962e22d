import { expect, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { show } from '@/testing/show';
import { PullToRefresh } from './PullToRefresh';

async function drag(from: number, to: number) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    cdp().send('Input.dispatchTouchEvent', {
      type,
      touchPoints: heights.map((y) => ({ x: 200, y })),
    });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) await touch('touchMove', from + ((to - from) * step) / 10);
  await touch('touchEnd');
}

test('a pull at the top refreshes and tells when it failed; elsewhere it scrolls', async () => {
  const refresh = vi.fn(async () => false);
  show(
    <PullToRefresh onRefresh={refresh} style={{ height: 400 }}>
      <p style={{ height: 1600 }}>مطلب</p>
    </PullToRefresh>,
  );
  await expect.element(page.getByText('مطلب')).toBeVisible();
  await drag(100, 300);
  await expect.element(page.getByRole('alert')).toHaveTextContent('به‌روزرسانی انجام نشد');
  await expect.element(page.getByText('مطلب')).toBeVisible();
  await drag(300, 50);
  await drag(100, 300);
  expect(refresh).toHaveBeenCalledTimes(1);
});
