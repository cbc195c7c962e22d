import { fileURLToPath } from 'node:url';
import type { Browser, CDPSession, Page } from 'playwright-core';

/** 1.6 Mbit/s down, 0.75 up, 150 ms round trip. */
const slowNetwork = { latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

export interface Phone {
  page: Page;
  cdp: CDPSession;
  /** Slows the processor down so many times. */
  slowDown: (times: number) => Promise<unknown>;
  /** Bytes that the scripts hold once everything superfluous is swept away. */
  scriptMemory: () => Promise<number>;
  putAway: () => Promise<void>;
}

/** A cheap phone with nothing in its cache. Addresses that begin with `remote` are far away. */
export async function takePhone(browser: Browser, remote: string): Promise<Phone> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  await context.addInitScript(() => localStorage.setItem('intro_slider', '1'));
  await context.addInitScript({ path: fileURLToPath(new URL('eyes.js', import.meta.url)) });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Network.enable');
  await cdp.send('Network.emulateNetworkConditionsByRule', {
    offline: false,
    matchedNetworkConditions: [{ urlPattern: remote && `${remote}/*`, ...slowNetwork }],
  });
  return {
    page,
    cdp,
    slowDown: (rate) => cdp.send('Emulation.setCPUThrottlingRate', { rate }),
    scriptMemory: async () => {
      await cdp.send('HeapProfiler.collectGarbage');
      return (await cdp.send('Runtime.getHeapUsage')).usedSize;
    },
    putAway: () => context.close(),
  };
}
