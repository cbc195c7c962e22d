import { scrollerAround } from '../page/scrollerAround';

/** What is being read: the lines of the content that reach into this part of the screen. */
interface View {
  content: Element;
  top: number;
  bottom: number;
}

/** A line of which fewer pixels are visible isn't being read. */
const leastVisible = 10;

/** With more room than this above a picture, something else is in view there. Only tables move it. */
const leastAbove = 40;

/**
 * Resizes a picture without moving what is being read: the first line or photo in view stays in
 * place or, if there is none, the picture itself.
 */
export function keepReadingPosition(picture: Element, resize: () => void): void {
  const panel = scrollerAround(picture.closest('[data-body]'));
  const view = panel && viewOf(panel);
  const { top, bottom } = boxOf(picture);
  if (!view || top > view.top + leastAbove) return resize();
  const still = lineBeingRead(picture, view) ?? picture;
  // A picture above the view keeps its lower edge, and with it all that follows.
  const edge = bottom < view.top ? 'bottom' : 'top';
  const before = boxOf(still)[edge];
  resize();
  panel.scrollTop += boxOf(still)[edge] - before;
}

/** Returns the first line or photo in view, unless the reader looks at the picture. */
function lineBeingRead(picture: Element, view: View): Range | undefined {
  const { top, bottom } = boxOf(picture);
  const isPassed = top < view.top - leastVisible;
  // Below a passed picture, a finished one counts as a line, too. The pixel allows for rounding.
  const isPhoto = (part: Element) =>
    isPassed && part.matches('[data-loaded=true][data-sized=true]') && boxOf(part).top > bottom - 1;
  const line = findLine(view.content, view, isPhoto);
  // Below a picture whose start is in view, the page's other texts, such as counters, don't count.
  const isOwn = picture.closest('[data-body]')?.contains(line?.startContainer ?? null);
  return isPassed || isOwn ? line : undefined;
}

const boxOf = (part: Element | Range) => part.getBoundingClientRect();

/** Returns null if the start of the content is in view: nobody has scrolled it, so it stays there. */
function viewOf(panel: HTMLElement): View | null {
  const box = boxOf(panel);
  // The panel may itself be scrolled out of the page.
  const page = boxOf(scrollerAround(panel.parentElement) ?? panel);
  // A tab's content starts below the tabs, which stick to the panel's top.
  const tab = panel.querySelector('[role=tabpanel]');
  const tabs = tab?.previousElementSibling;
  const start = tab ? boxOf(tab).top : box.top - panel.scrollTop;
  const top = Math.max(box.top, page.top, tabs ? boxOf(tabs).bottom : 0);
  if (start > top - leastVisible) return null;
  const bottom = Math.min(box.bottom, page.bottom);
  return { content: tab ?? panel, top: top + leastVisible, bottom: bottom - leastVisible };
}

/** Returns the first line or photo in view. Skips whole elements, because a post can be very long. */
function findLine(node: Node, view: View, isPhoto: (part: Element) => boolean): Range | undefined {
  if (node instanceof Text && node.data.trim()) {
    return isInView(rangeOf(node), view) ? firstCharacter(node, view.top) : undefined;
  }
  if (!(node instanceof Element && isInView(node, view))) return undefined;
  if (isPhoto(node)) return rangeOf(node);
  for (const child of node.childNodes) {
    const line = findLine(child, view, isPhoto);
    if (line) return line;
  }
  return undefined;
}

function isInView(part: Element | Range, view: View): boolean {
  const { top, bottom } = boxOf(part);
  return bottom >= view.top && top <= view.bottom;
}

function rangeOf(node: Node): Range {
  const range = document.createRange();
  range.selectNodeContents(node);
  return range;
}

/**
 * Returns the first character of the text that reaches below `top`. Its line can be followed even if
 * the text wraps differently beside the resized picture. `caretRangeFromPoint` is far slower.
 */
function firstCharacter(text: Text, top: number): Range {
  const range = rangeOf(text);
  let [first, last] = [0, text.length - 1];
  while (first < last) {
    const middle = Math.floor((first + last) / 2);
    range.setEnd(text, middle + 1);
    if (boxOf(range).bottom < top) first = middle + 1;
    else last = middle;
  }
  range.setEnd(text, first + 1);
  range.setStart(text, first);
  return range;
}
