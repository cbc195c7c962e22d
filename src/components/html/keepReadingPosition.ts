import { scrollerAround } from '../page/scrollerAround';

/** What is being read: the part of the content between two positions on the screen. */
interface View {
  content: Element;
  top: number;
  bottom: number;
}

/** A line of which fewer pixels are visible isn't being read. */
const leastVisible = 10;

/**
 * Resizes a picture without moving what is being read: the first line of text in view stays in
 * place or, if there is none, the picture itself.
 */
export function keepReadingPosition(picture: Element, resize: () => void): void {
  const panel = scrollerAround(picture.closest('[data-body]'));
  const view = panel && viewOf(panel);
  // A picture below the view moves nothing in it.
  if (!view || boxOf(picture).top > view.bottom) return resize();
  const still = findLine(view.content, view) ?? picture;
  const edge = boxOf(picture).bottom < view.top ? 'bottom' : 'top';
  const before = boxOf(still)[edge];
  resize();
  panel.scrollTop += boxOf(still)[edge] - before;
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

/** Returns the first line of text in view. Skips whole elements, because a post can be very long. */
function findLine(parent: Element, view: View): Range | undefined {
  for (const node of parent.childNodes) {
    const part = node instanceof Element ? node : document.createRange();
    if (part instanceof Range) part.selectNodeContents(node);
    const { top, bottom } = boxOf(part);
    if (bottom < view.top || top > view.bottom) continue;
    const line = part instanceof Range ? positionIn(part, view.top) : findLine(part, view);
    if (line) return line;
  }
  return undefined;
}

/**
 * Returns a position in the text's first line in view. It stays with its word if the text wraps
 * differently beside the resized picture.
 */
function positionIn(text: Range, top: number): Range {
  const line = [...text.getClientRects()].find(({ bottom }) => bottom >= top) as DOMRect;
  const position = document.caretRangeFromPoint(line.right - 5, line.bottom - 5);
  // A dialog can cover the text.
  const isFound = position && text.isPointInRange(position.startContainer, position.startOffset);
  return isFound ? position : text;
}
