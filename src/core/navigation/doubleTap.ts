import type { PageStack } from './pageStack';

/**
 * Drops the second half of a double tap if the first half has opened a page or a sheet, or has turned
 * its button into another one: it would press whatever has appeared under the finger. Returns a
 * function that stops listening.
 */
export function dropSecondTaps(stack: PageStack): () => void {
  let last: PointerEvent | undefined;
  let hasChanged = () => false;
  const onClick = (event: PointerEvent) => {
    const isSecond = last && isDoubleTap(last, event);
    last = event;
    if (!isSecond || !hasChanged()) {
      hasChanged = changeAfter(event, stack);
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  };
  addEventListener('click', onClick, true);
  return () => removeEventListener('click', onClick, true);
}

/** Returns a function that checks for a new page or sheet, and for a new label on the tapped button. */
function changeAfter({ target }: Event, stack: PageStack): () => boolean {
  const { entries } = stack;
  const button = target instanceof Element ? target.closest('button') : null;
  const labelOf = () => button?.ariaLabel ?? button?.textContent;
  const label = labelOf();
  // A step back shows a page that was open before. Users tap the back arrow several times.
  const hasOpened = () => stack.top !== undefined && !entries.includes(stack.top);
  return () => hasOpened() || labelOf() !== label;
}

/** Android counts no clicks for a finger. */
function isDoubleTap(first: PointerEvent, second: PointerEvent): boolean {
  if (second.pointerType !== 'touch') return second.detail > 1;
  const distance = Math.hypot(second.x - first.x, second.y - first.y);
  return second.timeStamp - first.timeStamp < 350 && distance < 30;
}
