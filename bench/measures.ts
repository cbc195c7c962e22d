import type { Page, Route } from 'playwright-core';
import { idOf } from '../panel/content/ids.ts';
import { directories } from '../src/catalogue/directories.ts';
import type { Phone, Point, Throttling } from './phone.ts';

export type Figures = Record<string, number>;
export type Measure = (phone: Phone, url: string, throttling: Throttling) => Promise<Figures>;

/** Opens a first screen, and measures when its parts appear and how many bytes they take. */
export async function measureStart(phone: Phone, url: string, throttling: Throttling) {
  await phone.slowDown(throttling);
  await phone.page.goto(url, { waitUntil: 'commit' });
  const figures = await phone.page.evaluate<Figures>('watchStart()');
  await phone.page.waitForTimeout(2000);
  return { ...figures, ...(await phone.scriptMemory()) };
}

/** A tap that opens an item from a list, as CSS selectors that fit the app and the static page. */
export interface Opening {
  /** The first visible match is tapped. */
  target: string;
  /** The opened item, and its title and text within it. */
  item: string;
  title: string;
  text: string;
}

interface TapOptions {
  /** The function in probes.js that takes the measurements. */
  watch: 'watchTap' | 'watchReply' | 'watchArrival' | 'watchTasks' | 'watchTotal';
  /** How long the finger stays down, in milliseconds. */
  hold?: number;
}

/** Taps the first item of a list that has been in view for a while. */
export const measureTap =
  (opening: Opening, options: TapOptions): Measure =>
  async (phone, url, throttling) => {
    await phone.page.goto(url);
    return tapItem(phone, throttling, opening, options);
  };

/** Like `measureTap`, but the list's items have no text, so it must come from the reply. */
export const measureReply =
  (opening: Opening): Measure =>
  async (phone, url, throttling) => {
    await phone.page.route('**/api/**', withoutTexts, { times: 1 });
    return measureTap(opening, { watch: 'watchReply' })(phone, url, throttling);
  };

async function withoutTexts(route: Route): Promise<void> {
  const response = await route.fetch();
  const blank = (key: string, value: unknown) => (key === 'description' ? '' : value);
  await route.fulfill({ response, body: JSON.stringify(await response.json(), blank) });
}

export const post: Opening = { target: 'li', item: 'article', title: 'h1', text: 'p' };

/** Taps a post on top of 50 open pages. The static page has no stack and serves as the baseline. */
export async function measureDepth(phone: Phone, url: string, throttling: Throttling) {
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
  const figures = await tapItem(phone, throttling, post, { watch: 'watchTap' });
  return { ...figures, ...(await phone.scriptMemory()) };
}

/** Puts the page's product in the cart, and there taps "+". */
export async function measureCartTotal(phone: Phone, url: string, throttling: Throttling) {
  await phone.page.goto(url);
  for (const name of ['افزودن به سبد خرید', 'مشاهده در سبد خرید']) {
    await phone.page.getByRole('button', { name }).tap();
    // The app takes a quicker second tap for half of a double tap.
    await phone.page.waitForTimeout(400);
  }
  await phone.page.getByText('قیمت قابل پرداخت').first().waitFor();
  const plus = { target: '[aria-label="یکی بیشتر"]', text: '[class*=_total_]' };
  return tapItem(phone, throttling, plus, { watch: 'watchTotal' });
}

async function tapItem(
  phone: Phone,
  throttling: Throttling,
  opening: Pick<Opening, 'target' | 'text'>,
  options: TapOptions,
) {
  const { page } = phone;
  const { watch, hold = 80 } = options;
  // Not a locator, which would add its own event listeners and skew the timing.
  const target = await page.evaluate<Point>(`findTarget(${JSON.stringify(opening.target)})`);
  await page.waitForTimeout(2000);
  await phone.slowDown(throttling);
  await page.evaluate(`void (window.figures = ${watch}(${JSON.stringify(opening)}))`);
  await phone.tap(target, hold);
  return page.evaluate<Figures>('figures');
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

/**
 * Flings a list once `count` items have loaded. `prepare` can start a background activity first.
 */
export const measureFling =
  (count: number, prepare?: (page: Page) => Promise<void>): Measure =>
  async (phone, url, throttling) => {
    await phone.page.goto(url);
    await phone.page.waitForFunction(loadAll, count);
    await prepare?.(phone.page);
    return fling(phone, throttling);
  };

/** Flings a post of 200 kB with 50 pictures. */
export async function measureLongRead(phone: Phone, url: string, throttling: Throttling) {
  await phone.page.goto(url);
  await phone.page.locator('article img').nth(49).waitFor({ state: 'attached' });
  return fling(phone, throttling);
}

async function fling(phone: Phone, throttling: Throttling) {
  await phone.page.waitForTimeout(500);
  await phone.slowDown(throttling);
  await phone.page.evaluate('watchFrames()');
  await phone.fling();
  return phone.page.evaluate<Figures>('lateFrames()');
}

/** Runs in the page: scrolls to the end of the list, which requests the next items. */
function loadAll(count: number): boolean {
  const items = document.querySelectorAll('li');
  items.item(items.length - 1)?.scrollIntoView();
  const isWhole = items.length >= count;
  if (isWhole) items.item(0).scrollIntoView();
  return isWhole;
}
