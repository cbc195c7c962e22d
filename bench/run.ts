/**
 * `npm run bench` compares the built app with static pages of the same content, on an emulated
 * cheap phone.
 *
 * `npm run bench -- 9` runs nine rounds instead of five. `npm run bench -- 3 "tap|richest" 4` runs
 * only the trials whose names match, and only with the CPU throttled 4 times.
 */
import { chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.ts';
import { newPhone } from './phone.ts';
import { startSite } from './site.ts';
import { Table, type Variant } from './table.ts';
import { type Trial, trials } from './trials.ts';

const [rounds = 5, wanted = '', slowdown] = process.argv.slice(2);
const site = await startSite();
const browser = await chromium.launch({ executablePath: findChromium() });

async function run({ pages, measure, allRemote }: Trial, variant: Variant, cpu: number) {
  const page = pages[variant];
  if (page === undefined) return {};
  const url = variant === 'app' ? site.app + (page && `#/${page}`) : `${site.static}/${page}`;
  const phone = await newPhone(browser);
  const figures = await measure(phone, url, { cpu, remote: allRemote ? '' : site.panelUrl });
  await phone.close();
  return figures;
}

const tables = new Map((slowdown ? [Number(slowdown)] : [4, 6]).map((cpu) => [cpu, new Table()]));
const chosen = Object.entries(trials).filter(([name]) => name.match(wanted));
for (let round = 1; round <= Number(rounds); round++) {
  console.log(`Round ${round} of ${rounds}`);
  for (const [cpu, table] of tables)
    for (const [name, trial] of chosen)
      for (const variant of ['static', 'app'] as const)
        table.add(name, variant, await run(trial, variant, cpu), trial.limits);
}
for (const [cpu, table] of tables) {
  console.log(`\nProcessor slowed down ${cpu} times`);
  table.print();
}
await browser.close();
await site.stop();
