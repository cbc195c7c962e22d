/**
 * `npm run bench`: the built app beside static pages with the same content, on a cheap phone.
 * `npm run bench -- 9` takes nine rounds instead of five; `npm run bench -- 3 tap` only the
 * trials whose names have "tap" in them.
 */
import { chromium } from 'playwright-core';
import { idOf } from '../panel/content/ids.ts';
import { findChromium } from '../scripts/chromium.ts';
import {
  measureDepth,
  measureFling,
  measureLongRead,
  measureReading,
  measureStart,
  measureTap,
} from './measures.ts';
import { takePhone } from './phone.ts';
import { startSite } from './site.ts';
import { type Rival, Table } from './table.ts';

const [rounds = 5, wanted = ''] = process.argv.slice(2);
const site = await startSite();
const browser = await chromium.launch({ executablePath: findChromium() });

const home = { app: site.app, static: `${site.static}/home.html` };
const list = { app: `${site.app}#/module/ost/last_post`, static: `${site.static}/blog.html` };
const longList = { ...list, static: `${list.static}?posts=1000` };
const longPost = idOf('post', 'ost', 1000);
const longRead = {
  app: `${site.app}#/module/ost/post/${longPost}`,
  static: `${list.static}?post=${longPost}`,
};

const local = { pages: home, measure: measureStart, remote: site.panelUrl };
const trials = {
  'start, files on the phone': local,
  'start, all from the network': { ...local, remote: '' },
  'tap on a post': { ...local, pages: list, measure: measureTap },
  '30 posts read': { ...local, pages: list, measure: measureReading },
  'fling through 1,000 posts': { ...local, pages: longList, measure: measureFling },
  'fling through a post of 200 kB': { ...local, pages: longRead, measure: measureLongRead },
  '50 pages deep': { ...local, pages: list, measure: measureDepth },
};

const targets = {
  'start, files on the phone: first paint, ms': '1.5 ×',
  'start, files on the phone: content, ms': '2 ×',
  'start, files on the phone: script memory, kB': '4 ×',
  'start, all from the network: first paint, ms': '1.2 ×',
  'start, all from the network: content, ms': '3 ×',
  'start, all from the network: script, kB': '110 kB',
  'start, all from the network: font, kB': '50 kB',
  'tap on a post: title and picture, ms': '1.5 ×',
  '30 posts read: script memory, kB': '5 ×',
  'fling through 1,000 posts: lost in late frames, ms': '2 ×',
  '50 pages deep: script memory, kB': '40000 kB',
};

async function run(trial: keyof typeof trials, rival: Rival, cpu: number) {
  const { pages, measure, remote } = trials[trial];
  const phone = await takePhone(browser);
  const figures = await measure(phone, pages[rival], { cpu, remote });
  await phone.putAway();
  return figures;
}

const tables = new Map([4, 6].map((cpu) => [cpu, new Table()]));
const chosen = Object.keys(trials).filter((name) => name.includes(wanted));
for (let round = 1; round <= Number(rounds); round++) {
  console.log(`Round ${round} of ${rounds}`);
  for (const [cpu, table] of tables)
    for (const trial of chosen as (keyof typeof trials)[])
      for (const rival of ['static', 'app'] as const)
        table.add(trial, rival, await run(trial, rival, cpu));
}
for (const [cpu, table] of tables) {
  console.log(`\nProcessor slowed down ${cpu} times`);
  table.print(targets);
}
await browser.close();
await site.stop();
