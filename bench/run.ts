/**
 * `npm run bench`: the built app beside static pages with the same content, on a cheap phone.
 * `npm run bench -- 9` takes nine rounds instead of five.
 */
import { chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.ts';
import { measureStart } from './measures.ts';
import { type Phone, takePhone } from './phone.ts';
import { startSite } from './site.ts';
import { type Figures, type Rival, Table, type Targets } from './table.ts';

const rounds = Number(process.argv[2] ?? 5);
const site = await startSite();
const browser = await chromium.launch({ executablePath: findChromium() });

interface Trial {
  /** The beginning of the addresses that are far away; nothing: all of them. */
  remote: string;
  measure: (phone: Phone, rival: Rival, cpu: number) => Promise<Figures>;
}

const startPages = { app: site.app, static: `${site.static}/home.html` };
const start: Trial['measure'] = (phone, rival, cpu) => measureStart(phone, startPages[rival], cpu);

const trials: Record<string, Trial> = {
  'start, files on the phone': { remote: site.panelUrl, measure: start },
  'start, all from the network': { remote: '', measure: start },
};

const targets: Targets = {
  'start, files on the phone: first paint, ms': '1.5 ×',
  'start, files on the phone: content, ms': '2 ×',
  'start, files on the phone: script memory, kB': '4 ×',
  'start, all from the network: first paint, ms': '1.2 ×',
  'start, all from the network: content, ms': '3 ×',
  'start, all from the network: script, kB': '110 kB',
  'start, all from the network: font, kB': '50 kB',
};

async function runTrial({ remote, measure }: Trial, rival: Rival, cpu: number): Promise<Figures> {
  const phone = await takePhone(browser, remote);
  try {
    return await measure(phone, rival, cpu);
  } finally {
    await phone.putAway();
  }
}

const tables = new Map([4, 6].map((cpu) => [cpu, new Table()]));
for (let round = 1; round <= rounds; round++) {
  console.log(`Round ${round} of ${rounds}`);
  for (const [cpu, table] of tables)
    for (const [name, trial] of Object.entries(trials))
      for (const rival of ['static', 'app'] as const)
        table.add(name, rival, await runTrial(trial, rival, cpu));
}
for (const [cpu, table] of tables) {
  console.log(`\nProcessor slowed down ${cpu} times`);
  table.print(targets);
}
await browser.close();
await site.stop();
