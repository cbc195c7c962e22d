import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { sampleUser } from '../panel/content/accounts.ts';
import { findChromium } from '../scripts/chromium.ts';

let browser: Browser;
let faults: string[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findChromium() });
});
afterAll(() => browser.close());
afterEach(async () => {
  const left = takeFaults();
  // An app that stayed open would go on to log into the next journey.
  await Promise.all(browser.contexts().map((phone) => phone.close()));
  takeFaults();
  expect(left, 'errors in the console').toEqual([]);
});

/** What went wrong so far; a journey that provokes a fault takes it out itself. */
export function takeFaults(): string[] {
  const taken = faults;
  faults = [];
  return taken;
}

/** Where the browser finds a route; without one, the app's first page. */
export const addressOf = (route?: string): string => inject('appUrl') + (route ? `#/${route}` : '');

interface PhoneOptions {
  /** Where the app is opened: a route. */
  at?: string;
  /** The introduction has been seen. */
  known?: boolean;
  /** What the panel's first answer to a blog is instead of its content. */
  trouble?: { status?: number; body: string };
  /** A wide window with a mouse instead of a phone. */
  desktop?: boolean;
}

/** A phone of its own with the app open, which reports whatever the app logs as an error. */
export async function openApp({
  at,
  known = true,
  trouble,
  desktop,
}: PhoneOptions = {}): Promise<Page> {
  const phone = await browser.newContext({
    viewport: desktop ? { width: 1440, height: 900 } : { width: 390, height: 844 },
    isMobile: !desktop,
    hasTouch: !desktop,
    reducedMotion: 'reduce',
  });
  const page = await phone.newPage();
  page.on('pageerror', (error) => faults.push(error.message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  if (known) await page.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  if (trouble) {
    const answer = { ...trouble, headers: { 'Access-Control-Allow-Origin': '*' } };
    await page.route(/blogGeneral/, (route) => route.fulfill(answer), { times: 1 });
  }
  await page.goto(addressOf(at));
  return page;
}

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
