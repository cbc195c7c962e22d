import { fileURLToPath } from 'node:url';
import type { Browser } from 'playwright-core';

const probes = fileURLToPath(new URL('probes.js', import.meta.url));

/** 1.6 Mbit/s down, 0.75 up, 150 ms round trip. */
const slowNetwork = { latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

export interface Point {
  x: number;
  y: number;
}

export interface Throttling {
  /** The CPU throttling factor. */
  cpu: number;
  /** The URL prefix that gets the slow network; empty for all URLs. */
  remote: string;
}

/** An emulated phone with an empty cache, on which the introduction has been seen. */
export async function newPhone(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  await context.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  await context.addInitScript({ path: probes });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Network.enable');
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: Point) =>
    cdp.send('Input.dispatchTouchEvent', { type, touchPoints: at ? [at] : [] });
  return {
    page,

    async slowDown({ cpu, remote }: Throttling) {
      const conditions = [{ urlPattern: remote && `${remote}/*`, ...slowNetwork }];
      const network = { offline: false, matchedNetworkConditions: conditions };
      await cdp.send('Network.emulateNetworkConditionsByRule', network);
      await cdp.send('Emulation.setCPUThrottlingRate', { rate: cpu });
    },

    /** Taps, with the finger down for `hold` milliseconds. */
    async tap(at: Point, hold: number) {
      const pressed = touch('touchStart', at);
      if (hold > 0) await Promise.all([pressed, page.waitForTimeout(hold)]);
      await Promise.all([pressed, touch('touchEnd')]);
    },

    /** Flicks the page up repeatedly, so that it never comes to rest. */
    async fling() {
      for (let flick = 0; flick < 15; flick++) {
        await touch('touchStart', { x: 195, y: 700 });
        for (let y = 640; y >= 100; y -= 60) await touch('touchMove', { x: 195, y });
        await touch('touchEnd');
        await page.waitForTimeout(150);
      }
    },

    /** The size of the script heap after a garbage collection. */
    async scriptMemory() {
      await cdp.send('HeapProfiler.collectGarbage');
      const { usedSize } = await cdp.send('Runtime.getHeapUsage');
      return { 'script memory, kB': usedSize / 1000 };
    },

    close: () => context.close(),
  };
}

export type Phone = Awaited<ReturnType<typeof newPhone>>;
