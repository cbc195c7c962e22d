/*
 * Examines how the app starts: what shows before its code has run, what stays in place afterwards,
 * what is fetched ahead, and what works without the panel. Many tests load the app once, then use
 * routes to hold, abort or replace requests, and reload so that a moment between two loading steps
 * lasts long enough to be inspected. The others look at the served HTML, at requests caused by
 * pressing a post, and at the size of the start script.
 */
import { brotliCompressSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { idOf } from '../panel/content/ids.ts';
import { readSettings } from '../scripts/settings.ts';
import { addressOf, openApp, takeErrors } from './phone.ts';

/** The boxes of the first slide's parts, and how many slides the dots announce. */
const readSlide = (page: Page) =>
  page.locator('main section').evaluate((slideshow) => ({
    parts: [...(slideshow.querySelector('button')?.querySelectorAll('*') ?? [])].map(
      (part) => `${part.textContent} ${JSON.stringify(part.getBoundingClientRect())}`,
    ),
    dots: slideshow.querySelectorAll('[aria-hidden] > i').length,
  }));

// The second case sends empty texts, the third leaves the fields out; neither may take up room
// that the app's own slide doesn't.
test.each([
  ['three slides with all texts', 3, { title: 'عنوان', subtitle: 'شرح', button_text: 'برو' }],
  ['two slides with a title', 2, { title: 'عنوان', subtitle: '', button_text: '' }],
  ['one slide without texts', 1, {}],
])(
  'the home page and the first of %s show before the start script, and stay',
  async (_, count, texts) => {
    const page = await openApp();
    const json = { data: Array(count).fill({ image: 'assets/icon/logo1.svg?slide', ...texts }) };
    const headers = { 'Access-Control-Allow-Origin': '*' };
    await page.route(/onlineSlideshow/, (route) => route.fulfill({ json, headers }));
    let releaseScript = () => {};
    // The executor runs at once, so `releaseScript` is the real resolver before anything can call
    // it.
    const released = new Promise<void>((resolve) => {
      releaseScript = resolve;
    });
    await page.route(/index-.*\.js/, async (route) => {
      await released;
      await route.continue();
    });
    // The load event waits for the start script, which is held back above, so waiting for more
    // than the commit would time out.
    await page.reload({ waitUntil: 'commit' });
    // A handle stays tied to this one element, whereas a locator would search again and also
    // accept a replacement. `isConnected` below thus proves that the app kept the tile from the
    // HTML.
    const tile = await page.getByRole('button', { name: 'بیوگرافی' }).elementHandle();
    await page.locator('main section').waitFor();
    const slide = await readSlide(page);
    expect(slide.dots).toBe(count);
    releaseScript();
    await page.locator('[data-early-slide]').waitFor({ state: 'detached' });
    // The early slide has gone by now. Equal texts and boxes mean that the app's own slide took
    // its place without a visible jump.
    expect(await readSlide(page)).toEqual(slide);
    expect(await tile?.evaluate(({ isConnected }) => isConnected)).toBe(true);
  },
);

test("the home page's first slide stays off a page that is opened before its picture arrives", async () => {
  const page = await openApp();
  const headers = { 'Access-Control-Allow-Origin': '*' };
  const json = { data: [{ image: 'assets/icon/logo1.svg?slide' }] };
  // Playwright tries the route added last first. So the first request gets the slide from the
  // route below, which then expires, and later requests end here and stay unanswered.
  await page.route(/onlineSlideshow/, () => {});
  await page.route(/onlineSlideshow/, (route) => route.fulfill({ json, headers }), { times: 1 });
  const picture = new Promise<() => void>((resolve) => {
    // Resolves when the picture is requested, with a function that lets the request through. This
    // way the test decides when the picture arrives.
    void page.route(/\?slide/, (route) => resolve(() => route.continue()));
  });
  await page.reload({ waitUntil: 'commit' });
  const sendPicture = await picture;
  await page.getByRole('button', { name: 'تیرازان' }).click();
  await page.getByRole('heading', { name: 'تیرازان' }).waitFor();
  // Starts listening before the picture is released, so that its response can't be missed.
  const arrival = page.waitForResponse(/\?slide/);
  sendPicture();
  await (await arrival).finished();
  await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
  // `count` doesn't wait, so the steps above make sure that the picture has arrived and had its
  // chance to appear.
  expect(await page.locator('main section').filter({ visible: true }).count()).toBe(0);
});

test.each([
  ['module/du_zuzi1ruva6vara84d/main', 'rgb(255, 255, 255)'],
  ['module/ost/main', 'rgb(0, 0, 0)'],
])('until the code of %s has loaded, the app waits in its colour %s', async (at, ground) => {
  const page = await openApp();
  // Never answers, so the app remains in its waiting state.
  await page.route(/HomePage.*\.js/, () => {});
  await page.goto(addressOf(at));
  // Going to an address that differs only after the "#" loads nothing anew; the reload makes the
  // app start at this route.
  await page.reload();
  const waiting = page.locator('#app > div > div').filter({ has: page.getByRole('status') });
  await waiting.waitFor();
  expect(await waiting.evaluate((shown) => getComputedStyle(shown).backgroundColor)).toBe(ground);
});

test('the HTML has no token in it', async () => {
  const page = await openApp();
  // Fetches the HTML as the server sends it, before any script can change it.
  const html = await (await page.request.get(page.url())).text();
  // Shows that the reply is the real page, since a search for the token in an error page would
  // prove nothing.
  expect(html).toContain('بیوگرافی');
  expect(html).not.toContain(readSettings('production').VITE_APP_TOKEN);
});

test('the pages that a tap may open are prefetched', async () => {
  const page = await openApp();
  await page.waitForResponse(/SideMenu-.*\.js/);
  // From here on no script can be fetched, so both the page and the menu must come from what was
  // loaded before.
  await page.route('**/*.js', (route) => route.abort());
  await page.getByRole('button', { name: 'بیوگرافی' }).click();
  await page.getByRole('heading', { name: 'بیوگرافی' }).waitFor();
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('dialog', { name: 'منو' }).waitFor();
  // Closing the page first keeps aborted requests from logging more errors after the list is
  // cleared.
  await page.close();
  takeErrors();
});

test('offline, the menus work and a blog reports the missing connection', async () => {
  const page = await openApp();
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.reload();
  await page.getByRole('button', { name: 'اطلاع رسانی' }).click();
  await page
    .getByText(/اینترنت/)
    .filter({ visible: true })
    .waitFor();
  await page.unroute('**/api/**');
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await page.locator('li img[src*="/media/"]').first().waitFor();
  expect(takeErrors().join()).toContain('HTTP ERROR');
});

test('pressing a post pre-renders it without a request; only a tap opens it', async () => {
  const page = await openApp({ at: 'module/ost/last_post' });
  const posts = page.locator('li button');
  await posts.first().waitFor();
  const asked: unknown[] = [];
  // Requests without a post's ID add undefined, which the filter at the end removes.
  page.on('request', (request) => asked.push(request.postDataJSON()?.post?.postId));
  // A press without a release or a click: the post is rendered but must stay hidden.
  await posts.first().dispatchEvent('pointerdown');
  await page.locator('article').waitFor({ state: 'attached' });
  expect(await page.locator('article').isVisible()).toBe(false);
  const second = await posts.nth(1).textContent();
  await posts.nth(1).tap();
  const title = page.locator('article h1');
  await title.waitFor();
  expect(second).toContain(await title.textContent());
  // Only the ID of the second post may appear. One of the first post would mean that pressing it
  // had already sent a request.
  await expect.poll(() => asked.filter(Boolean)).toEqual([idOf('post', 'ost', 2)]);
});

// A common cause: a file of the start script imports an icon from the icon package's index, which
// brings along the icons of all pages. Such files import each icon by its own path.
test('the start script is at most 90 kB compressed', async () => {
  const page = await openApp();
  const address = await page
    .locator('script[type=module]')
    .evaluate((script: HTMLScriptElement) => script.src);
  const script = await (await page.request.get(address)).body();
  // Node compresses with the highest Brotli quality by default, so a server that uses a lower one
  // sends somewhat more.
  expect(brotliCompressSync(script).length).toBeLessThanOrEqual(90_000);
});
