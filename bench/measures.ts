import { idOf } from '../panel/content/ids.ts';
import { directories } from '../src/catalogue/directories.ts';
import type { Phone, Slowness } from './phone.ts';

export type Figures = Record<string, number>;

/** Opens a first screen, and tells when what stood there and what it weighed. */
export async function measureStart(phone: Phone, url: string, slowness: Slowness) {
  await phone.slowDown(slowness);
  await phone.page.goto(url, { waitUntil: 'commit' });
  const figures = await phone.page.evaluate<Figures>('watchStart()');
  await phone.page.waitForTimeout(2000);
  return { ...figures, ...(await phone.scriptMemory()) };
}

/** Taps the first post of a list that has stood there for a while. */
export async function measureTap(phone: Phone, url: string, slowness: Slowness) {
  await phone.page.goto(url);
  return tapPost(phone, slowness);
}

/** The same on top of 50 open pages. The static page has no stack: it shows what a tap costs. */
export async function measureDepth(phone: Phone, url: string, slowness: Slowness) {
  const { page } = phone;
  await page.goto(url);
  const others = Object.keys(directories.Blog).slice(1, 25);
  const routes = others.flatMap((blog) => [
    `${blog}/main`,
    `${blog}/post/${idOf('post', blog, 1)}`,
  ]);
  for (const route of [...routes, 'ost/last_post']) {
    await page.evaluate(`location.hash = '#/module/${route}'`);
    await page.waitForTimeout(300);
  }
  return { ...(await tapPost(phone, slowness)), ...(await phone.scriptMemory()) };
}

async function tapPost({ page, slowDown, tap }: Phone, slowness: Slowness) {
  // No locator: it would put listeners of its own in the finger's way.
  const place = await page.evaluate<number>('findFirstPost()');
  await page.waitForTimeout(2000);
  await slowDown(slowness);
  const figures = page.evaluate<Figures>('watchTap()');
  await tap(place);
  return figures;
}

/** Opens and closes 30 posts, those of the first page more than once. */
export async function measureReading({ page, scriptMemory }: Phone, url: string) {
  await page.goto(url);
  for (let post = 0; post < 30; post++) {
    await page
      .locator('li img')
      .nth(post % 20)
      .tap();
    await page.locator('article h1').first().waitFor();
    await page.waitForTimeout(300);
    await page.evaluate('history.back()');
    await page.locator('article').first().waitFor({ state: 'hidden' });
  }
  return scriptMemory();
}

/** Flings a list of 1,000 posts, all of which have come. */
export async function measureFling(phone: Phone, url: string, slowness: Slowness) {
  const { page } = phone;
  await page.goto(url);
  await page.waitForFunction(bringAll);
  return fling(phone, slowness);
}

/** Flings a post of 200 kB with 50 pictures. */
export async function measureLongRead(phone: Phone, url: string, slowness: Slowness) {
  await phone.page.goto(url);
  await phone.page.locator('article img').nth(49).waitFor({ state: 'attached' });
  return fling(phone, slowness);
}

async function fling(phone: Phone, slowness: Slowness) {
  await phone.page.waitForTimeout(500);
  await phone.slowDown(slowness);
  await phone.page.evaluate('watchFrames()');
  await phone.fling();
  return phone.page.evaluate<Figures>('lateFrames()');
}

/** Runs in the page: goes to the end of the list, where the next posts are asked for. */
function bringAll(): boolean {
  const posts = document.querySelectorAll('li');
  posts.item(posts.length - 1)?.scrollIntoView();
  const isWhole = posts.length >= 1000;
  if (isWhole) posts.item(0).scrollIntoView();
  return isWhole;
}
