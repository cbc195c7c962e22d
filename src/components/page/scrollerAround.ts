/** Returns the panel or page that scrolls the element, or null if only the window does. */
export function scrollerAround(element: HTMLElement | null): HTMLElement | null {
  if (!element || getComputedStyle(element).overflowY === 'auto') return element;
  return scrollerAround(element.parentElement);
}
