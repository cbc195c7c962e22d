/*
 * Puts the app into conditions that it doesn't control, such as denied storage, frames that meddle
 * with the history, missing chunks and malformed links, and checks that it still reaches a usable
 * page. Where a fault must exist at startup, the test first opens the app normally, then installs
 * a route or an init script and reloads. Errors that a test provokes must be taken with
 * takeErrors, or the afterEach hook in phone.ts fails the test.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { idOf } from '../panel/content/ids.ts';
import { addressOf, followSlide, openApp, takeErrors } from './phone.ts';

const latestPosts = 'module/ost/last_post';

/**
 * Without `exact`, a name also matches as a part of the heading: 'آخرین' finds 'آخرین ها'.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 });

/** Opens the first post of a list; its body has a frame. */
async function openPost(page: Page): Promise<void> {
  await page.locator('li button').first().click();
  await page.locator('article h1').waitFor();
}

test('the app starts in a browser that denies it storage', async () => {
  // With `known` left on, openApp's init script would write to localStorage on the reload too, and
  // could fail on the denial itself.
  const page = await openApp({ known: false });
  await page.addInitScript(() => {
    const deny = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    // The getter throws as soon as the property is read, so a guard around `getItem` alone
    // wouldn't be enough for the app to start.
    Object.defineProperty(window, 'localStorage', { get: deny });
  });
  await page.reload();
  await page.getByRole('button', { name: 'رد کردن' }).click();
  await heading(page, 'خانه').waitFor();
  // Exactly one error may be logged, and it must name the key that couldn't be used.
  expect(takeErrors()).toEqual([expect.stringContaining('"intro_slider"')]);
});

// Each script runs in the post's frame. A frame shares the session history with the page around
// it, so a plain step back may undo only the frame's latest entry and leave the post open.
test.each([
  ['adds history entries', 'for (let i = 0; i < 5; i++) history.pushState(i, "")'],
  ['floods the history', 'setInterval(() => history.pushState(0, ""), 5)'],
  ['undoes each step back', 'history.pushState(0, ""); onpopstate = () => history.forward()'],
  ['keeps navigating', 'setTimeout(() => { location.search = Math.random() }, 50)'],
])('one tap leaves a post whose frame %s', async (_, script) => {
  const page = await openApp({ at: latestPosts });
  // The timeout lets the load event finish, because a navigation made before that replaces the
  // current history entry instead of adding one.
  const body = `<script>onload = () => setTimeout(() => { ${script} })</script>`;
  await page.route(/frame\.html/, (route) => route.fulfill({ contentType: 'text/html', body }));
  await openPost(page);
  await page.locator('iframe').scrollIntoViewIfNeeded();
  // Gives the frame time to add its entries; an earlier tap would test the way back on an
  // untouched history.
  await expect.poll(() => page.evaluate('history.length')).toBeGreaterThan(3);
  await page.getByRole('button', { name: 'بازگشت' }).click();
  await heading(page, 'آخرین').waitFor();
  await expect.poll(() => page.url()).toBe(addressOf(latestPosts));
});

test('after a new release, a retry reloads the app at the same URL', async () => {
  const page = await openApp();
  // Matches scripts in /assets/ unless their name starts with `index-` or `early-`:
  // `SideMenu-x.js` gets the 404, `index-x.js` still loads. So the app starts, but can't open
  // further pages.
  const laterCode = /\/assets\/(?!index-|early-).*\.js$/;
  await page.route(laterCode, (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await page.getByRole('button', { name: 'بیوگرافی' }).click();
  const retry = page.getByRole('button', { name: 'تلاش دوباره' });
  await retry.waitFor();
  const address = page.url();
  // Simulates a release: index.html names a new start script, and the old chunks are gone.
  await page.route(addressOf(), async (route) => {
    // A fetch of the start page gets HTML that names another start script. Only a navigation, as a
    // reload makes, ends the 404s and gets the real page, so the retry can't succeed without
    // reloading.
    if (!route.request().isNavigationRequest())
      return route.fulfill({ body: '<script type="module" src="./assets/index-next.js">' });
    await page.unroute(laterCode);
    await route.continue();
  });
  await retry.click();
  await heading(page, 'بیوگرافی').waitFor();
  expect(page.url()).toBe(address);
  takeErrors();
});

test("a reload with the menu open shows the page, even if the browser can't go back", async () => {
  const page = await openApp({ at: 'module/xn_omcs5b5ehbvd58g8k/category_list' });
  await page.getByRole('button', { name: 'منو' }).click();
  await page.getByRole('dialog').waitFor();
  // An init script puts the replacement in place before the app starts again. For an unknown key,
  // the real method moves nowhere and its promises reject.
  await page.addInitScript(() => {
    const traverseTo = navigation.traverseTo.bind(navigation);
    navigation.traverseTo = () => traverseTo('a dropped entry');
  });
  await page.reload();
  await heading(page, 'دسته ها').waitFor();
});

test('a name with half an emoji opens its page', async () => {
  const page = await openApp();
  // The name ends in a lone surrogate, on which encodeURIComponent throws. JSON carries it as an
  // escape, so it reaches the app unchanged.
  await followSlide(page, `module/ost/category/${idOf('category', 'ost', 1)}/نیمه\ud83d`);
  await heading(page, 'نیمه').waitFor();
  await page.reload();
  await heading(page, 'نیمه').waitFor();
});

test.each(['ws:||||localhost:1', 'https:||||'])(
  'the link "%s" leaves the app in place',
  async (address) => {
    const page = await openApp();
    await followSlide(page, `web/${address}`);
    // A tile of the home page that still responds proves that the link neither left the app nor
    // broke it.
    await page.getByRole('button', { name: 'بیوگرافی' }).click();
    await heading(page, 'بیوگرافی').waitFor();
  },
);

test('rapid taps and steps back end on a page that works', async () => {
  const page = await openApp({ at: latestPosts });
  // openApp asks for reduced motion; this lifts it, so that taps can land in the middle of
  // transitions.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.locator('li button').first().waitFor();
  await page.evaluate(async () => {
    // The three remainders vary the row and both pauses: step 6 taps the second row, waits 40 ms,
    // goes back and waits 60 ms. The combination would repeat only after 140 steps, so each of the
    // 40 is different.
    for (let step = 0; step < 40; step++) {
      document.querySelectorAll<HTMLElement>('li button')[step % 5]?.click();
      await new Promise((resolve) => setTimeout(resolve, (step % 4) * 20));
      // At depth 0 the tap has opened nothing yet. A step back could leave the app, and the wait
      // for popstate below might never end.
      if (history.state.depth === 0) continue;
      history.back();
      // history.back() only schedules the step, so a listener added after it still catches the
      // event.
      await new Promise((resolve) => addEventListener('popstate', resolve, { once: true }));
      await new Promise((resolve) => setTimeout(resolve, (step % 7) * 10));
    }
  });
  // An article left over from the taps would satisfy openPost's wait without a new post having
  // opened.
  await page.locator('article').waitFor({ state: 'detached' });
  await openPost(page);
});

test("injected code doesn't run, but the phone's bridge does", async () => {
  const page = await openApp();
  // Chromium treats an intercepted page as public, and blocks its requests to the local panel.
  await page.context().grantPermissions(['local-network-access']);
  // On older phones the bridge is an inline script, inserted right after "<head>".
  await page.route(addressOf(), async (route) => {
    const html = await (await route.fetch()).text();
    // `$&` puts the matched "<head>" back in front of the script. The array `ran` then records
    // which scripts have run.
    const body = html.replace('<head>', '$&<script>window.ran = ["bridge"]</script>');
    await route.fulfill({ contentType: 'text/html', body });
  });
  // The packed app serves downloaded files from its own origin.
  const download = { contentType: 'text/javascript', body: 'ran.push("download")' };
  await page.route(/_capacitor_file_/, (route) => route.fulfill(download));
  await page.reload();
  await page.evaluate(() => {
    const hostile = `<script>ran.push("inline")</script><svg onload="ran.push('handler')"></svg>
      <script src="/_capacitor_file_/a.js"></script><base href="https://evil.example/">`;
    // Unlike innerHTML, a contextual fragment creates scripts that run once inserted, so it takes
    // the page's policy to stop them.
    document.body.append(document.createRange().createContextualFragment(hostile));
  });
  await page.getByRole('button', { name: 'بیوگرافی' }).click();
  await heading(page, 'بیوگرافی').waitFor();
  expect(await page.evaluate('ran')).toEqual(['bridge']);
  expect(await page.evaluate('document.baseURI')).toContain(addressOf());
  // The policy's reports of what it blocked are expected here; other errors still fail the test.
  expect(takeErrors().filter((fault) => !fault.includes('Content Security Policy'))).toEqual([]);
});
