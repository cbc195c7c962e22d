/*
 * Follows a user through `VipGuard` from the block page to the content, with the panel's replies
 * faked and the real session code in between.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { show } from '@/components/testing/stage';
import { LoginController } from '@/core/session/loginRegister';
import { settings } from '@/settings';
import { VipGuard } from './VipGuard';

test('a user without the VIP role gets in on retry, once the panel has granted it', async () => {
  const user = { user_id: '7', session_key: 'key', role_id: 'another' };
  const answer = (status: string, role_id: string) =>
    Response.json({ status, login_info: { ...user, role_id } });
  // The replies are used up in order: the first repeats the old role, and only the second brings
  // the VIP role. A third call would reach the real `fetch`.
  vi.spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(answer('done', 'another'))
    .mockResolvedValueOnce(answer('success', settings.vipRoleId));
  onTestFinished(() => void vi.restoreAllMocks());
  await LoginController.add({ userId: '7', sessionKey: 'key', roleId: 'another' });
  show(<VipGuard instance={{ directory: 'ost', id: '', vipOnly: true }}>بخش ویژه</VipGuard>);
  // Matches only the beginning of the message in `BlockPage`, so that part must stay the same in
  // both places.
  await expect.element(page.getByText('امکان دسترسی به این صفحه')).toBeVisible();
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect.element(page.getByText('بخش ویژه')).toBeVisible();
});
