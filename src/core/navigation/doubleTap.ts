import type { PageStack } from './pageStack';

/**
 * Drops the second half of a double tap if the first half has opened a page or a sheet: it would
 * press whatever has appeared under the finger. Returns a function that stops listening.
 */
export function dropSecondTaps(stack: PageStack): () => void {
  let last: PointerEvent | undefined;
  /** The open pages at the first tap. */
  let { entries } = stack;
  const onClick = (event: PointerEvent) => {
    const isSecond = last && isDoubleTap(last, event);
    // A step back shows a page that was open before. Users tap the back arrow several times.
    const hasOpened = stack.top && !entries.includes(stack.top);
    last = event;
    if (!isSecond || !hasOpened) {
      entries = stack.entries;
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('click', onClick, true);
  return () => removeEventListener('click', onClick, true);
}

/** Android counts no clicks for a finger. */
function isDoubleTap(first: PointerEvent, second: PointerEvent): boolean {
  if (second.pointerType !== 'touch') return second.detail > 1;
  const distance = Math.hypot(second.x - first.x, second.y - first.y);
  return second.timeStamp - first.timeStamp < 350 && distance < 30;
}
