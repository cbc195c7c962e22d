/**
 * `npm run looks` lists the pages that look different than at the last commit, and
 * `npm run looks -- origin/main` those that look different than at that one.
 *
 * `npm run looks -- HEAD~3 shop --size 320x640 --text 200` compares only the pages whose routes
 * contain "shop", on a small phone with texts at 200 %.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import type { ExpectedPage } from '../e2e/expectedPage.ts';
import { findChromium } from '../scripts/chromium.ts';
import { compare } from './compare.ts';
import { choosePages } from './pages.ts';
import { openPhone, type Phone } from './phone.ts';
import { startSites } from './sites.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '360x740' },
    text: { type: 'string', default: '100' },
  },
});
const [commit = 'HEAD', wanted = ''] = positionals;
const pages = await choosePages(wanted);
console.log(`Comparing ${pages.length} pages with those at ${commit}. This takes a few minutes.`);
const sites = await startSites(commit);
const browser = await chromium.launch({ executablePath: findChromium() });
const desk = await browser.newPage();
const folder = join(tmpdir(), `looks-${process.pid}`);
let changed = 0;

/** Returns a picture of the difference, if there is one. A busy machine may need several attempts. */
async function differenceOf(phones: Phone[], page: ExpectedPage): Promise<string | undefined> {
  await Promise.all(phones.map((phone) => phone.open(page)));
  let difference: string | undefined;
  for (let attempt = 0; attempt < 5; attempt++) {
    const pictures = await Promise.all(phones.map((phone) => phone.photograph()));
    difference = await desk.evaluate(compare, pictures);
    if (!difference) break;
  }
  return difference;
}

function report(route: string, difference: string): void {
  const file = join(folder, `${route.replaceAll(/[^\w-]+/g, '_')}.png`);
  mkdirSync(folder, { recursive: true });
  writeFileSync(file, difference, 'base64');
  console.log(`${route}\n  ${file}`);
  changed++;
}

/** Opens the pages one after the other on two phones, one with the old app and one with the new. */
async function walk(stops: ExpectedPage[]): Promise<void> {
  const phones = await Promise.all(sites.map((url) => openPhone(browser, url, values)));
  for (const page of stops) {
    const difference = await differenceOf(phones, page);
    if (difference) report(page.route, difference);
  }
}

// Each walk takes one piece of the list, since some pages need the one before them.
const share = Math.ceil(pages.length / 4);
await Promise.all([0, 1, 2, 3].map((part) => walk(pages.slice(part * share, (part + 1) * share))));
console.log(`${changed} of ${pages.length} pages look different than at ${commit}.`);
process.exit();
