const lastFocused = new WeakMap<Element, HTMLElement>();

/**
 * A `ref` for a page on the stack. When the page is uncovered, it restores the focus to the button
 * that led away from it, for keyboard and screen reader users.
 */
export function keepFocus(page: HTMLElement | null): (() => void) | undefined {
  if (!page) return undefined;
  lastFocused.get(page)?.focus({ preventScroll: true });
  return () => {
    const { activeElement } = document;
    // Buttons only: refocusing a text field would bring up the phone's keyboard.
    const isButton = activeElement instanceof HTMLButtonElement && page.contains(activeElement);
    if (isButton) lastFocused.set(page, activeElement);
    else lastFocused.delete(page);
  };
}
