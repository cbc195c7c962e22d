/*
 * Renders HTML bodies with `KivHtmlView` in a real browser and measures what a reader would get:
 * pixel sizes, unbroken words, working links, frames and a steady scroll position. The tests hand
 * their HTML to `Body` and find the result by its text, its role or the `[data-body]` element
 * around it. Content can appear or load after `show` has returned, so they wait with `expect.poll`
 * or `expect.element` before they measure. Spies on `window.open` and `KivRouter` record where a
 * tap leads without leaving the page.
 */
import { Activity } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { useDesign } from '@/core/design/DesignContext';
import { PageStackView } from '@/core/navigation/PageStackView';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import square from '../../../panel/media/square-1.webp?url';
import { StaticTabs } from '../tabs/StaticTabs';
import { show } from '../testing/stage';
import { KivHtmlView } from './KivHtmlView';

/**
 * A component of its own, because `useDesign` is a hook and can only be called during a render.
 */
function Body({ html }: { html: string }) {
  return <KivHtmlView html={html} look={useDesign().panel} />;
}

// Otherwise a replaced `window.open` or `KivRouter.link` would carry its calls over into the next
// test.
afterEach(() => vi.restoreAllMocks());

/**
 * Without `exact`, a short word would also match any longer text that contains it.
 */
const text = (words: string) => page.getByText(words, { exact: true });

test('a malicious body keeps its text and can do no harm', async () => {
  const hacked = vi.fn();
  // Inline handlers look names up on `window`, so one that survives would reach this spy.
  Object.assign(window, { hacked });
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  show(
    <main>
      <h1>برنامه</h1>
      <Body
        html={`<p onclick="hacked()">یک</p><script>hacked()</script><img src="x" onerror="hacked()">
          <style>h1 { display: none }</style><a href="javascript:hacked()">دو</a>
          <a href="https://example.com/" target="_self" style="position: fixed; inset: 0">سه</a>
          <div style="position: absolute; top: -500px; height: 2000px; margin-top: -900px">چهار</div>
          <svg onload="hacked()"></svg><form action="https://evil.example"><input name="پنج"><p>شش</p></form>
          <iframe src="javascript:parent.hacked()"></iframe><iframe srcdoc="<script>parent.hacked()</script>"></iframe>
          <iframe src="https://evil.example/"></iframe><b style="--cell: {a;position:fixed}; font-size: skeleton; color: red">هفت</b>`}
      />
    </main>,
  );
  // The fifth word is missing here because it is only the name of an input, not text.
  for (const words of ['یک', 'دو', 'سه', 'چهار', 'شش', 'هفت']) {
    await expect.element(text(words)).toBeInTheDocument();
  }
  await text('یک').click();
  await text('دو').click();
  expect(hacked).not.toHaveBeenCalled();
  await text('سه').click();
  // The author's `_self` has given way to a new tab without access to its opener.
  expect(open).toHaveBeenCalledExactlyOnceWith('https://example.com/', '_blank', 'noopener');
  const heading = text('برنامه').element();
  const { x, y } = heading.getBoundingClientRect();
  // Another element would be found here if the fixed link or the block with the negative margin
  // covered the heading.
  expect(document.elementFromPoint(x + 5, y + 5)).toBe(heading);
  expect(document.querySelector('main :is(style, input, form)')).toBeNull();
  const frames = () => [...document.querySelectorAll('iframe')];
  // Of the three frames only the one with an https address is left; the script address and the
  // `srcdoc` are gone.
  await expect.poll(() => frames().map(({ src }) => src)).toEqual(['https://evil.example/']);
  // Without such a token a sandboxed frame can't replace the page around it. The substring also
  // covers the longer variants of the token.
  expect(frames()[0]?.sandbox.value).not.toContain('top-navigation');
  // The valid colour is kept, the invalid font size has no effect, and the `position` inside the
  // custom property's braces doesn't get out.
  expect(getComputedStyle(text('هفت').element())).toMatchObject({
    color: 'rgb(255, 0, 0)',
    fontSize: '14px',
    position: 'static',
  });
});

// Browsers ignore leading spaces, upper case and tabs in a scheme, and `&#9;` is a tab once the
// HTML is parsed, so these spellings all mean `javascript:`.
test.each([
  ['https://example.com/', true],
  ['tg://resolve?domain=narvil', true],
  [' JavaScript:hacked()', false],
  ['java&#9;script:hacked()', false],
  ['data:text/html,x', false],
  ['intent://x#Intent;end', false],
  ['ir.narvil.app://pay?status=success&ref=1', false],
  ['/about', false],
])('"%s" is a link: %s', async (href, isLink) => {
  show(<Body html={`<a href="${href}">${href}</a>`} />);
  // Waits until the body is there; otherwise the rows without a link would pass on an empty page.
  // Only the last character is compared, because entities in the address are decoded in the text.
  await expect
    .poll(() => document.querySelector('[data-body]')?.textContent)
    .toContain(href.at(-1));
  await expect.poll(() => Boolean(document.querySelector('a'))).toBe(isLink);
});

test('a body keeps button labels and picture sizes, and does not overflow', async () => {
  // 360 characters, which a `pre` would put on a single line by default.
  const wide = 'سطر بلند '.repeat(40);
  const html = `<button>دکمه</button><img src="${square}" height="24"><pre>${wide}</pre>`;
  show(<Body html={html} />);
  await expect.element(text('دکمه')).toBeVisible();
  // The author's button has no `src` and `title`, so it becomes a span and the picture is the only
  // button.
  expect(page.getByRole('button').element().clientHeight).toBe(24);
  const body = document.querySelector('[data-body]') as Element;
  expect(body.scrollWidth).toBe(body.clientWidth);
});

const words = 'اعضای گروه برای علاقه‌مندان ترانه‌های تازه‌ای خواندند و نواختند';
/**
 * The tag is left open, so that each case can add attributes before it writes the `>`.
 */
const photo = `<img src="${square}" width="300" height="300"`;
const row = (...cells: string[]) =>
  `<table><tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr></table>`;

/** Returns the Persian words that are spread over several lines. A URL may be. */
function brokenWords(): string[] {
  const range = document.createRange();
  const broken: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    // Skips white space and printable ASCII, so a percent-encoded URL gives no words at all.
    for (const { 0: word, index } of node.data.matchAll(/[^\s!-~]+/g)) {
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      // A range has one rectangle for each line it touches, so a second one means that the word
      // was broken.
      if (range.getClientRects().length > 1) broken.push(word);
    }
  }
  return broken;
}

// The widths are shares of the screen: a picture at the side gets half of 370, which is 185. A
// single cell leaves 340 for its picture, and half of that cell is 170.
test.each([
  ['a picture at the side', 185, `<p>${photo} style="float: left">${words}</p>`],
  ['a picture with a caption', 185, `<figure style="float: left">${photo}>آواز</figure>${words}`],
  ['a picture in a cell', 155, row(`${photo} style="max-width: 300px">`, words)],
  ['a picture that fills its cell', 155, row(`<img src="${square}" style="width: 100%">`, words)],
  ['a picture in a wide block', 155, row(`<div style="width: 300px">${photo}></div>`, words)],
  ['a picture of its own size', 155, row(`<img src="${square}" style="width: auto">`, words)],
  ['a picture with only a height', 155, row(`<img src="${square}" height="300">`, words)],
  ['a picture alone in its row', 340, row(`<img src="${square}" width="1200" height="800">`)],
  ['one of three pictures in a row', 93, row(`${photo}>`, `${photo}>`, `${photo}>`)],
  ['one in a narrow column', 60, `<table><td width="48"><img src="${square}"></td><td>${words}`],
  ['one in a span with a width', 155, row(`<span style="width: 300px">${photo}></span>`, words)],
  [
    'one of two halves of a cell',
    170,
    row(`<p style="width: 50%; float: left">${photo}></p>`.repeat(2)),
  ],
  ['an icon beside a URL', 24, row(`<img src="${square}" height="24">`, '%D9%85'.repeat(40))],
  ['a video in a cell', 155, row('<video src="a.mp4"></video>', words)],
  ['a frame in a cell', 155, row('<iframe src="https://example.com/"></iframe>', words)],
])('%s is %i pixels wide and leaves room for the text', async (_, width, html) => {
  show(<Body html={html} />);
  const media = () => document.querySelector('[data-body] :is(button, span:has(iframe))');
  // A precision of -1 accepts less than 5 pixels of difference. The icon is 24 × 1.5 = 36 wide
  // until its square shape is known, so the poll goes on until it has loaded.
  await expect.poll(() => media()?.clientWidth).toBeCloseTo(width, -1);
  expect(brokenWords()).toEqual([]);
  const body = document.querySelector('[data-body]') as Element;
  // Cases without a table count as 0 and pass.
  expect(body.querySelector('table')?.scrollWidth ?? 0).toBeLessThanOrEqual(body.clientWidth);
});

test.each([
  ['a text with a height', `<p style="height: 20px">${words}</p>`],
  ['a table with a height', `<table height="20" style="height: 20px"><td>${words}</td></table>`],
  ['a table at the side', `<table style="float: left; width: 20%"><td>${words}</td></table>`],
  ['a table in a box at the side', `<div style="float: left">${row(`${photo}>`, words)}</div>`],
  ['a table of many columns', row(...Array(9).fill(words))],
])('%s can be read, and the next text stands below it', async (_, html) => {
  show(<Body html={`${html}<p>پایان</p>`} />);
  await expect.element(text('پایان')).toBeVisible();
  // The first match is the block under test, since the closing paragraph comes last.
  const block = document.querySelector('[data-body] :is(p, table)') as Element;
  // A height that is too small for the text would make `scrollHeight` the larger of the two.
  expect(block.clientHeight).toBe(block.scrollHeight);
  expect(brokenWords()).toEqual([]);
  const bottom = block.getBoundingClientRect().bottom;
  expect(text('پایان').element().getBoundingClientRect().top).toBeGreaterThan(bottom);
});

// The banner's 200 is a padding of 92.5 above and below, 25% of 370 each, plus a line of 15. The
// gap holds only a no-break space, which `trim` removes, so it counts as empty and keeps its
// height.
test.each([
  ['a place kept for a frame', 370, 0, '<div style="padding: 56% 0 0"></div>'],
  ['a banner', 370, 200, '<div style="padding: 25% 0; line-height: 15px">تخفیف</div>'],
  ['a gap', 370, 40, '<div style="height: 40px">&nbsp;</div>'],
  ['a bar in a cell', 80, 12, row('<div style="width: 80px; height: 12px"></div>')],
  [
    'a table in half of a cell',
    170,
    27,
    row(`<div style="width: 50%; line-height: 15px">${row('آواز')}</div>`),
  ],
])('%s is %i by %i pixels', async (_, clientWidth, clientHeight, html) => {
  show(<Body html={html} />);
  const block = () => document.querySelector('[data-body] div div');
  // The poll returns the element itself, whose properties are compared; while it is null, the poll
  // tries again.
  await expect.poll(block).toMatchObject({ clientWidth, clientHeight });
});

// The parser makes a frameset the document's body, in place of a `body` element. The paragraph
// beside it shows that the rest of the page still renders.
test('a frameset is left out', async () => {
  show([<Body key="body" html="<frameset></frameset>" />, <p key="text">پایان</p>]);
  await expect.element(text('پایان')).toBeVisible();
});

/**
 * What a case leaves out gets a default in the test: a view 600 pixels high, 30 lines above the
 * picture and an address of its own.
 */
interface Place {
  /** Where the picture is, in pixels below the tabs. */
  top: number;
  src?: string;
  style?: string;
  height?: number;
  linesAbove?: number;
  /** The source of a loaded picture that follows. */
  next?: string;
  /** The text below the picture isn't part of its body. */
  isLast?: boolean;
}

const small = '/assets/icon/favicon.png';

// The second column names the entry of `parts` that must not move. A negative `top` puts the
// picture's upper edge behind the tabs.
test.each<[string, 'text' | 'picture' | 'text above' | 'next', Place]>([
  ['the text below it stays in place', 'text', { top: 5 }],
  ['the text beside it stays in place', 'text', { top: -5, style: 'float: right; width: 50%' }],
  ['the text above it stays in place', 'text above', { top: 80, src: small }],
  ['a loaded picture below it stays in place', 'next', { top: -200, height: 200, next: square }],
  ['the text below its row stays in place', 'text', { top: -20, style: 'width: 50%', next: small }],
  ['it stays in place if it fills the view', 'picture', { top: -30, height: 200 }],
  ['it stays in place at the start of a tab', 'picture', { top: 10, linesAbove: 0 }],
  ['it stays in place below other pictures', 'picture', { top: 80, style: 'margin-top: 80px' }],
  ['it stays in place at the end of its body', 'picture', { top: 4, isLast: true }],
])('when a picture takes its own size, %s', async (_, still, place) => {
  // The query gives each case that uses the square a different address, so that it isn't already
  // loaded from an earlier one.
  const { top, src = `${square}?${top}`, style = '', height = 600, linesAbove = 30 } = place;
  const lines = (count: number) => '<p>سطر</p>'.repeat(count);
  const above = still === 'text above' ? '<b>پیش از تصویر</b>' : '';
  const below = place.next ? `<img src="${place.next}">` : '';
  const start = `${lines(linesAbove)}${above}<img src="${src}" style="${style}">${below}`;
  const end = `<p>پس از تصویر</p>${lines(60)}`;
  // With `isLast`, the text after the picture goes into a second body.
  const bodies = place.isLast ? [start, end] : [start + end];
  const body = bodies.map((html) => <Body key={html} html={html} />);
  // Starts hidden, so that the lazy picture doesn't load before it has been scrolled into place.
  show(
    <main style={{ height, overflowY: 'auto', display: 'none' }}>
      <div style={{ height: 300 }} />
      <StaticTabs sticky tabs={[{ title: 'توضیحات', body }]} />
    </main>,
  );
  await expect.element(text('پس از تصویر')).toBeInTheDocument();
  const frame = document.querySelector('[data-body] button') as Element;
  const shape = () => frame.clientWidth / frame.clientHeight;
  const boxOf = (element: Element) => element.getBoundingClientRect();
  // Hidden pictures load only if they are eager, so this one still has its frame when it is scrolled to.
  frame.nextElementSibling?.querySelector('img')?.setAttribute('loading', 'eager');
  // The following picture must have its final size first, or its own growth would move things too.
  // Without one, this passes at once.
  await expect.poll(() => frame.nextElementSibling?.matches('[data-loaded=false]')).toBeFalsy();
  const scroller = document.querySelector('main') as HTMLElement;
  scroller.style.display = 'block';
  // Scrolls past the 300 pixel spacer first, so that the tabs already stick when they are
  // measured.
  scroller.scrollTop = 300;
  const tabs = document.querySelector('[role=tabpanel]')?.previousElementSibling as Element;
  // If the picture is 900 pixels below the tabs and `top` is 5, this scrolls 895 further.
  scroller.scrollTop += boxOf(frame).top - boxOf(tabs).bottom - top;
  const parts = {
    text: text('پس از تصویر').element(),
    picture: frame,
    'text above': frame.previousElementSibling,
    next: frame.nextElementSibling,
  };
  const watched = parts[still] as Element;
  const before = boxOf(watched).top;
  // Proves that the picture hasn't been resized yet; otherwise `before` would be the final
  // position and the test would prove nothing. At a width of 360, the height then grows from 240
  // to 360.
  expect(shape()).toBeCloseTo(1.5);
  await expect.poll(shape).toBeCloseTo(1);
  expect(boxOf(watched).top).toBeCloseTo(before, 0);
});

test('embedded buttons, media and frames work, and a covered page drops its frames', async () => {
  const link = vi.spyOn(KivRouter, 'link').mockResolvedValue(undefined);
  // The frame has the page's own origin, the case in which `allow-same-origin` would let it reach
  // into the page.
  const body = (
    <Body
      html={`<iframe src="${location.origin}/?frame"></iframe><video><source src="a.mp4"></video>
        <button src="module%2Fost%2Fpost%2F5" title="ادامه"></button>`}
    />
  );
  show(<Activity mode="visible">{body}</Activity>);
  await page.getByRole('button', { name: 'ادامه' }).click();
  expect(link.mock.calls[0]?.[1]).toBe('module/ost/post/5');
  await expect.element(page.getByRole('button', { name: 'پخش ویدیو' })).toBeVisible();
  await expect.poll(() => document.querySelector('iframe')).not.toBeNull();
  expect(document.querySelector('iframe')?.sandbox.value).not.toContain('same-origin');
  // A hidden `Activity` keeps its DOM and only cleans up effects, so the frame has to be removed
  // by the body's own components.
  show(<Activity mode="hidden">{body}</Activity>);
  await expect.poll(() => document.querySelector('iframe')).toBeNull();
});

test('tapping a picture opens the viewer, or its link if it has one', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  pageStack.start('');
  show(<PageStackView stack={pageStack} waiting={null} failed={() => null} />);
  // An empty `data-href` counts as no link, so the last picture opens the viewer although an `a`
  // surrounds it.
  const html = `<img alt="یک" src="${square}?1"><img alt="خرید" src="${square}?2" data-href="https://shop.example/">
    <a href="https://example.com/"><img alt="دو" src="${square}?3" data-href=""></a>`;
  void pageStack.open('post', <Body html={html} />);
  await page.getByRole('button', { name: 'خرید' }).click();
  expect(open).toHaveBeenCalledExactlyOnceWith('https://shop.example/', '_blank', 'noopener');
  await page.getByRole('button', { name: 'دو' }).click();
  const enlarged = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('img');
  await expect.poll(() => enlarged()?.src).toContain('?3');
  // Still only the shop's call: the link around the enlarged picture wasn't followed.
  expect(open).toHaveBeenCalledOnce();
});
