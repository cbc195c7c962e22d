import type { Page } from 'playwright-core';
import { sampleUser } from '../panel/content/accounts.ts';

interface Credentials {
  username: string;
  password: string;
}

/** Fills in the login page, by default as the panel's sample user, who has the VIP role. */
export async function signIn(page: Page, user: Credentials = sampleUser): Promise<void> {
  const button = page.getByRole('button', { name: 'ورود', exact: true });
  // Covered pages keep their forms, but only a visible button has a role.
  const form = page.locator('form').filter({ has: button });
  await form.getByLabel('نام کاربری').fill(user.username);
  await form.getByLabel('پسورد').fill(user.password);
  await form.locator(button).click();
  await page.getByText('خوش آمدید').waitFor();
}
