import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, inject } from 'vitest';
import { findChromium } from '../scripts/chromium.ts';

let browser: Browser;
let errors: string[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findChromium() });
});
afterAll(() => browser.close());
afterEach(async () => {
  const left = takeErrors();
  // An app left open would log into the next test.
  await Promise.all(browser.contexts().map((phone) => phone.close()));
  takeErrors();
  expect(left, 'errors in the console').toEqual([]);
});

/** Returns and clears the errors logged so far. A test that provokes an error must call this. */
export function takeErrors(): string[] {
  const taken = errors;
  errors = [];
  return taken;
}

/** The URL of a route; without one, of the app's first page. */
export const addressOf = (route?: string): string => inject('appUrl') + (route ? `#/${route}` : '');

interface PhoneOptions {
  /** The route to open. */
  at?: string;
  /** Skips the introduction, as for a returning user. */
  known?: boolean;
  /** Replaces the panel's first reply to a blog request. */
  trouble?: { status?: number; body: string };
  /** A wide window with a mouse instead of a phone. */
  desktop?: boolean;
}

/** Opens the app in a fresh browser context, and collects the errors that it logs. */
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
  page.on('pageerror', (error) => errors.push(error.message));
  page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
  if (known) await page.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  if (trouble) {
    const answer = { ...trouble, headers: { 'Access-Control-Allow-Origin': '*' } };
    await page.route(/blogGeneral/, (route) => route.fulfill(answer), { times: 1 });
  }
  await page.goto(addressOf(at));
  return page;
}

/** Follows any route the way the panel's editors can: as the link of a slide on the home page. */
export async function followSlide(page: Page, link: string): Promise<void> {
  const json = { data: [{ image: 'assets/icon/logo1.svg?slide', link }] };
  const headers = { 'Access-Control-Allow-Origin': '*' };
  await page.route(/onlineSlideshow/, (route) => route.fulfill({ json, headers }));
  await page.reload();
  await page.locator('button:has(img[src$="?slide"])').click();
}
