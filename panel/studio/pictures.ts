/** Draws the sample pictures into panel/media: `npx tsx panel/studio/pictures.ts`. */
import { writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.ts';
import { seededRandom } from '../content/random.ts';
import { type Palette, picture, type Scene } from './canvas.ts';
import { rain, skyline, train } from './city.ts';
import { articles, packShot, paints, shelf } from './goods.ts';
import { cassette, cinema, microphone, record, stage, waves } from './music.ts';
import { balloons, dunes, forest, lanterns, mountains, sea } from './nature.ts';
import { dawn, ember, lagoon, meadow, night, orchid } from './palettes.ts';
import { portrait } from './people.ts';

/**
 * The position in a list decides both the file's number and its seed. Inserting an entry therefore
 * renames and redraws the ones after it; append new ones instead.
 */
const wide: [Scene, Palette][] = [
  [mountains, dawn],
  [sea, night],
  [forest, lagoon],
  [dunes, ember],
  [balloons, meadow],
  [lanterns, night],
  [stage, orchid],
  [stage, ember],
  [cinema, ember],
  [waves, orchid],
  [skyline, night],
  [skyline, orchid],
  [rain, lagoon],
  [train, dawn],
  [microphone, night],
  [sea, ember],
  [mountains, meadow],
  [cinema, lagoon],
];
const square: [Scene, Palette][] = [
  [portrait('long', 'headphones', '#f3c9a5'), orchid],
  [portrait('quiff', 'microphone', '#e8b48c'), lagoon],
  [portrait('bob', 'none', '#f7d6bd'), ember],
  [portrait('curls', 'glasses', '#b9805a'), meadow],
  [portrait('beanie', 'none', '#f0c39c'), night],
  [portrait('bun', 'microphone', '#d9a078'), dawn],
  [portrait('quiff', 'headphones', '#c98f68'), ember],
  [portrait('long', 'glasses', '#f5cfae'), meadow],
  [record, ember],
  [cassette, lagoon],
  [record, lagoon],
  [microphone, orchid],
];
const tall: [Scene, Palette][] = [
  [mountains, dawn],
  [forest, lagoon],
  [lanterns, night],
  [sea, ember],
  [balloons, meadow],
  [skyline, orchid],
];
const shelves: [Scene, Palette][] = [
  [shelf(['cap', 2], ['hoodie', 0], ['shirt', 1]), dawn],
  [shelf(['speaker', 0], ['headphones', 2], ['vinyl', 3]), lagoon],
  [shelf(['mug', 1], ['tote', 3], ['notebook', 0]), ember],
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

/**
 * Draws one scene and writes it as a file, replacing an older one of that name. The calls share
 * one browser page and are awaited one by one.
 */
async function save(
  name: string,
  width: number,
  height: number,
  [scene, colours]: [Scene, Palette],
  seed: number,
) {
  // A fresh random source for every picture makes it depend on its own seed alone, not on what was
  // drawn before.
  const canvas = { width, height, colours, random: seededRandom(seed) };
  // The function runs in the page, and its result has to be serialised on the way back, hence
  // base64 text instead of bytes.
  const webp = await page.evaluate(toWebp, picture(canvas, scene(canvas)));
  writeFileSync(new URL(`../media/${name}.webp`, import.meta.url), Buffer.from(webp, 'base64'));
}

/**
 * Playwright sends this function to the page as source text, so it must not use imports or
 * variables from outside its body.
 */
async function toWebp(svg: string): Promise<string> {
  const image = new Image();
  // The encoding is essential: an unescaped "#", as in the colours, would end the data and begin a
  // URL fragment.
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  // Waits until the image can be drawn and its size is known; rejects if the SVG is malformed.
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), {
    width: image.width,
    height: image.height,
  });
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  // Keeps the part after the comma, which is the data without its "data:image/webp;base64" prefix.
  return canvas.toDataURL('image/webp', 0.82).split(',')[1] ?? '';
}

for (const [index, one] of wide.entries())
  await save(`wide-${index + 1}`, 1200, 720, one, index + 1);
// Seeds start at 51 here and at 81 for the tall pictures, so a scene that recurs in another format
// gets other random values.
for (const [index, one] of square.entries())
  await save(`square-${index + 1}`, 800, 800, one, index + 51);
for (const [index, one] of tall.entries())
  await save(`tall-${index + 1}`, 900, 1600, one, index + 81);
for (const [index, one] of shelves.entries()) await save(`shelf-${index + 1}`, 1200, 720, one, 1);
for (const article of Object.keys(articles) as (keyof typeof articles)[])
  for (const [index, paint] of paints.entries())
    await save(`goods-${article}-${index + 1}`, 840, 560, [packShot(article, paint), dawn], 1);
await browser.close();
