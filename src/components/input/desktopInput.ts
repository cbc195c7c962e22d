/** Mouse and keyboard support for all scroll containers. Importing this file turns it on. */
import { followDrag } from './followDrag';

const scrollKeys = [' ', 'PageDown', 'PageUp', 'ArrowDown', 'ArrowUp', 'Home', 'End'];

/** A shorter mouse movement, in pixels, still counts as a click. */
const dragThreshold = 6;

addEventListener('keydown', focusScroller);
addEventListener('pointerdown', dragStrip);

/** Returns the nearest element, from this one upwards, that can be scrolled along the axis. */
function closestScroller(element: Element | null, axis: 'X' | 'Y'): HTMLElement | undefined {
  if (!element) return undefined;
  const size = axis === 'X' ? 'Width' : 'Height';
  const overflows = element[`scroll${size}`] > element[`client${size}`];
  const scrolls = overflows && /auto|scroll/.test(getComputedStyle(element)[`overflow${axis}`]);
  return scrolls ? (element as HTMLElement) : closestScroller(element.parentElement, axis);
}

/**
 * Pages scroll in an inner element, which the browser's scroll keys reach only while it has the
 * focus. It is focused on the key press, because doing so when a page opens would force a layout.
 */
function focusScroller({ key, target, defaultPrevented }: KeyboardEvent): void {
  if (!scrollKeys.includes(key) || defaultPrevented || !(target instanceof Element)) return;
  // Elements that have no use for the key themselves. Space presses a focused button.
  const idle = `body, h1, h2, [data-key-scroll]${key === ' ' ? '' : ', header button'}`;
  const scroller = target.matches(idle) && scrollerInView();
  if (!scroller) return;
  if (!scroller.hasAttribute('tabindex')) scroller.tabIndex = -1;
  scroller.dataset.keyScroll = '';
  scroller.focus({ preventScroll: true });
}

/** Prefers a nested scroller, such as a post's text panel. At its end the browser scrolls the page. */
function scrollerInView(): HTMLElement | undefined {
  return [0.5, 0.75, 0.25]
    .map((part) => document.elementFromPoint(innerWidth / 2, innerHeight * part))
    .flatMap((element) => closestScroller(element, 'Y') ?? [])
    .find((scroller, _, all) =>
      all.every((other) => other === scroller || !scroller.contains(other)),
    );
}

/** Lets the mouse drag a horizontal strip, which has no scroll bar. */
function dragStrip(down: PointerEvent): void {
  const { target, pointerType, button } = down;
  if (pointerType !== 'mouse' || button !== 0 || !(target instanceof Element)) return;
  const strip = closestScroller(target, 'X');
  if (!strip || getComputedStyle(strip).scrollbarWidth !== 'none') return;
  const { scrollLeft } = strip;
  // Otherwise the browser starts dragging a picture.
  strip.addEventListener('dragstart', preventDefault);
  followDrag(down, {
    onMove: ({ x }) => {
      if (Math.abs(x) < dragThreshold && !strip.hasPointerCapture(down.pointerId)) return;
      // The capture also sends the final click to the strip instead of the item under the mouse.
      strip.setPointerCapture(down.pointerId);
      // Snapping stays off afterwards, or the strip would jump when it is released.
      Object.assign(strip.style, { scrollSnapType: 'none', userSelect: 'none' });
      strip.scrollLeft = scrollLeft - x;
    },
  });
}

const preventDefault = (event: Event) => event.preventDefault();
