import { fileURLToPath } from 'node:url';
import type { Browser } from 'playwright-core';

const eyes = fileURLToPath(new URL('eyes.js', import.meta.url));

/** 1.6 Mbit/s down, 0.75 up, 150 ms round trip. */
const slowNetwork = { latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

export interface Slowness {
  /** How many times the processor is slowed down. */
  cpu: number;
  /** How the addresses begin that are far away: all of them, if it is empty. */
  remote: string;
}

/** A phone with nothing in its cache, on which the introduction has been seen. */
export async function takePhone(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  await context.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  await context.addInitScript({ path: eyes });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Network.enable');
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    cdp.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 195, y }] : [] });
  return {
    page,

    async slowDown({ cpu, remote }: Slowness) {
      const conditions = [{ urlPattern: remote && `${remote}/*`, ...slowNetwork }];
      const network = { offline: false, matchedNetworkConditions: conditions };
      await cdp.send('Network.emulateNetworkConditionsByRule', network);
      await cdp.send('Emulation.setCPUThrottlingRate', { rate: cpu });
    },

    /** A quick finger: it stays on the glass for 80 ms. */
    async tap(y: number) {
      await Promise.all([touch('touchStart', y), page.waitForTimeout(80)]);
      await touch('touchEnd');
    },

    /** A finger that flicks the page up again and again, faster than it can come to rest. */
    async fling() {
      for (let flick = 0; flick < 15; flick++) {
        await touch('touchStart', 700);
        for (let y = 640; y >= 100; y -= 60) await touch('touchMove', y);
        await touch('touchEnd');
        await page.waitForTimeout(150);
      }
    },

    /** What the scripts hold once everything superfluous is swept away. */
    async scriptMemory() {
      await cdp.send('HeapProfiler.collectGarbage');
      const { usedSize } = await cdp.send('Runtime.getHeapUsage');
      return { 'script memory, kB': usedSize / 1000 };
    },

    putAway: () => context.close(),
  };
}

export type Phone = Awaited<ReturnType<typeof takePhone>>;
