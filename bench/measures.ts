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
  const { page } = phone;
  await page.goto(url);
  await page.locator('li img').first().waitFor();
  await page.waitForTimeout(2000);
  await phone.slowDown(slowness);
  const figures = page.evaluate<Figures>('watchTap()');
  await page.locator('li img').first().tap();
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
  await phone.slowDown(slowness);
  await page.evaluate('watchFrames()');
  await phone.fling();
  return { 'lost in late frames, ms': await page.evaluate<number>('lostTime()') };
}

/** Runs in the page: goes to the end of the list, where the next posts are asked for. */
function bringAll(): boolean {
  const posts = document.querySelectorAll('li');
  posts.item(posts.length - 1)?.scrollIntoView();
  const isWhole = posts.length >= 1000;
  if (isWhole) posts.item(0).scrollIntoView();
  return isWhole;
}
