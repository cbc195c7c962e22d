const left = new WeakMap<Element, HTMLElement>();

/**
 * The `ref` of a page on the stack. Shown again, the page has the focus on the button that led away
 * from it: whoever uses a keyboard or a screen reader goes on from there.
 */
export function keepFocus(page: HTMLElement | null): (() => void) | undefined {
  if (!page) return undefined;
  left.get(page)?.focus({ preventScroll: true });
  return () => {
    const { activeElement } = document;
    // Not a text field, which would bring up the phone's keyboard.
    const isButton = activeElement instanceof HTMLButtonElement && page.contains(activeElement);
    if (isButton) left.set(page, activeElement);
    else left.delete(page);
  };
}
