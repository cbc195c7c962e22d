import type { Browser } from 'playwright-core';
import { type ExpectedPage, visit } from '../e2e/expectedPage.ts';
import { signIn } from '../e2e/signIn.ts';

export interface PhoneSettings {
  /** The window's width and height, as in "360x740". */
  size: string;
  /** The phone's text size in per cent. */
  text: string;
}

/** Opens the app on a phone on which nothing moves, and signs in. */
export async function openPhone(browser: Browser, url: string, { size, text }: PhoneSettings) {
  const [width = 0, height = 0] = size.split('x').map(Number);
  const context = await browser.newContext({
    viewport: { width, height },
    isMobile: true,
    hasTouch: true,
    reducedMotion: 'reduce',
  });
  await context.clock.setFixedTime(new Date('2026-01-15T12:00:00Z'));
  await context.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  await context.addInitScript(holdPlayers);
  const page = await context.newPage();
  const loading = new Set();
  page.on('request', (request) => loading.add(request));
  page.on('requestfinished', (request) => loading.delete(request));
  page.on('requestfailed', (request) => loading.delete(request));
  await page.goto(`${url}#/module/xn_ymcds4a/main`);
  const textSize = `html { -webkit-text-size-adjust: ${text}% !important }`;
  await page.addStyleTag({ content: `${textSize} [role=timer] { visibility: hidden }` });
  await signIn(page);
  return {
    /** At one of the two commits the page may lack its title, its content or even its route. */
    open: (wanted: ExpectedPage) => visit(page, wanted, 8_000).catch(() => {}),

    /** Returns a picture (PNG, Base64) once everything has loaded and two in a row are the same. */
    async photograph(): Promise<string> {
      let last = '';
      for (let tries = 0; tries < 30; tries++) {
        const picture = await page.screenshot({ animations: 'disabled' });
        const data = picture.toString('base64');
        if (data === last && loading.size === 0) break;
        last = data;
        await page.waitForTimeout(100);
      }
      return last;
    },
  };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;

/** Runs in the page before its own scripts: what is played stays at its start. */
function holdPlayers(): void {
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function () {
    this.defaultPlaybackRate = 0;
    this.playbackRate = 0;
    return play.call(this);
  };
}
