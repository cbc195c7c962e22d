/*
 * Checks in a browser that a menu's tiles don't depend on its slideshow request. The request first
 * fails and then succeeds on a retry, and the links are caught by a spy instead of being followed.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { homeMenu } from '@/catalogue/homeMenu';
import { show } from '@/components/testing/stage';
import { KivRouter } from '@/core/router/kivRouter';
import { MenuMain } from './MenuMain';

test('the tiles still work when the slides fail, and the slides can be retried', async () => {
  // Only the first request fails; the answer for the retry is queued further down.
  const panel = vi.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('offline'));
  const link = vi.spyOn(KivRouter, 'link').mockResolvedValue(undefined);
  onTestFinished(() => void vi.restoreAllMocks());
  show(<MenuMain instance={homeMenu} args={[]} />);
  const retry = page.getByRole('button', { name: 'تلاش دوباره' });
  await expect.element(retry).toBeVisible();
  await page.getByRole('button', { name: 'گالری' }).click();
  // The route is the second argument of KivRouter.link.
  expect(link.mock.lastCall?.[1]).toBe('module/xn_pmcnc1c3gdpc55hhjf/main');
  const slide = { image: 'data:,', title: 'تازه‌ها', link: 'module/ost/main' };
  // The status is false on purpose: a menu accepts its slides with any status.
  panel.mockResolvedValueOnce(Response.json({ status: false, data: [slide] }));
  await retry.click();
  await page.getByRole('button', { name: 'تازه‌ها' }).click();
  expect(link.mock.lastCall?.[1]).toBe('module/ost/main');
});
