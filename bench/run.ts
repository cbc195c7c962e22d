/**
 * `npm run bench` compares the built app with static pages of the same content, on an emulated
 * cheap phone.
 *
 * `npm run bench -- 9` runs nine rounds instead of five. `npm run bench -- 3 "tap|richest" 4` runs
 * only the trials whose names match, and only with the CPU throttled 4 times.
 *
 * A trial that fails is listed after the tables, and the command then exits with an error.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.ts';
import { newPhone } from './phone.ts';
import { startSite } from './site.ts';
import { Table, type Variant } from './table.ts';
import { type Trial, trials } from './trials.ts';

const [rounds = 5, wanted = '', slowdown] = process.argv.slice(2);
const site = await startSite();
const browser = await chromium.launch({ executablePath: findChromium() });

/** A probe in the page waits forever for something that never appears. */
async function failAfter(seconds: number): Promise<never> {
  await sleep(seconds * 1000, undefined, { ref: false });
  throw new Error(`No result after ${seconds} s`);
}

async function run({ pages, measure, allRemote }: Trial, variant: Variant, cpu: number) {
  const page = pages[variant];
  if (page === undefined) return {};
  const url = variant === 'app' ? site.app + (page && `#/${page}`) : `${site.static}/${page}`;
  const phone = await newPhone(browser);
  const figures = measure(phone, url, { cpu, remote: allRemote ? '' : site.panelUrl });
  return Promise.race([figures, failAfter(120)]).finally(phone.close);
}

const failures: string[] = [];

async function runBoth(name: string, trial: Trial, cpu: number, table: Table): Promise<void> {
  const start = Date.now();
  for (const variant of ['static', 'app'] as const) {
    try {
      table.add(name, variant, await run(trial, variant, cpu), trial.limits);
    } catch (error) {
      failures.push(`${name} (${variant}, ${cpu} ×): ${error}`);
      console.error(`  FAILED: ${failures.at(-1)}`);
    }
  }
  console.log(`  ${name} (${cpu} ×): ${Math.round((Date.now() - start) / 1000)} s`);
}

const tables = new Map((slowdown ? [Number(slowdown)] : [4, 6]).map((cpu) => [cpu, new Table()]));
const chosen = Object.entries(trials).filter(([name]) => name.match(wanted));
for (let round = 1; round <= Number(rounds); round++) {
  console.log(`Round ${round} of ${rounds}`);
  for (const [cpu, table] of tables)
    for (const [name, trial] of chosen) await runBoth(name, trial, cpu, table);
}
for (const [cpu, table] of tables) {
  console.log(`\nProcessor slowed down ${cpu} times`);
  table.print();
}
for (const failure of failures) console.error(`FAILED: ${failure}`);
process.exitCode = failures.length > 0 ? 1 : 0;
await browser.close();
await site.stop();
