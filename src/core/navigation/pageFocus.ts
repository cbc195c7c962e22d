import { settings } from '@/settings';
import { nextIdle } from '../page/idle';

const lastFocused = new WeakMap<Element, HTMLElement>();

/**
 * Call it when a page comes into view. A page that is uncovered gives the focus back to the button that
 * led away from it. Returns a function to call when the page is covered.
 */
export function keepFocus(page: HTMLElement): () => void {
  lastFocused.get(page)?.focus({ preventScroll: true });
  const remember = (element: unknown) => {
    // Buttons only: refocusing a text field would bring up the phone's keyboard.
    if (element instanceof HTMLButtonElement) lastFocused.set(page, element);
    else lastFocused.delete(page);
  };
  // The photo viewer takes the focus as it opens, while this page is still in view.
  const onFocusOut = ({ target, relatedTarget }: FocusEvent) =>
    remember(isElsewhere(page, relatedTarget) && target);
  page.addEventListener('focusout', onFocusOut);
  return () => {
    page.removeEventListener('focusout', onFocusOut);
    const { activeElement } = document;
    if (!isElsewhere(page, activeElement)) remember(activeElement);
  };
}

/** Whether the element belongs to another page. The body has the focus when nothing else has it. */
const isElsewhere = (page: HTMLElement, element: EventTarget | null): boolean =>
  element instanceof Element && element !== document.body && !page.contains(element);

/** A post or a product is named in its article; the bar may have its shop's name. */
const headingOf = (page: Element): HTMLElement | null =>
  page.querySelector<HTMLElement>('article :is(h1, h2)') ?? page.querySelector('h1');

interface Announcement {
  /** A viewer has no route: without a heading, it keeps the title of the page below. */
  hasRoute: boolean;
  mayFocus: () => boolean;
}

/**
 * Tells the users of a screen reader or a keyboard which page has come into view: names the document
 * after its heading, which gets the focus unless something on the page has it already. Waits for a
 * heading that is still loading. Returns a function that stops this.
 */
export function announcePage(page: HTMLElement, { hasRoute, mayFocus }: Announcement): () => void {
  let state: 'new' | 'announced' | 'left' = 'new';
  let isWaiting = false;
  const announce = async () => {
    if (isWaiting) return;
    isWaiting = true;
    // Moving the focus forces a layout, which would delay the response to the tap.
    await nextIdle(300);
    isWaiting = false;
    if (state === 'left') return;
    const heading = headingOf(page);
    if (heading) document.title = `${heading.textContent} | ${settings.appName}`;
    // A tap on a photo hides its bar, and with it the heading.
    else if (hasRoute && state === 'new') document.title = settings.appName;
    if (!heading || state === 'announced') return;
    state = 'announced';
    if (!mayFocus() || page.contains(document.activeElement)) return;
    heading.tabIndex = -1;
    // A page that is uncovered before it was hidden hasn't got its focus back yet.
    (lastFocused.get(page) ?? heading).focus({ preventScroll: true });
  };
  const observer = new MutationObserver(announce);
  observer.observe(page, { childList: true, characterData: true, subtree: true });
  void announce();
  return () => {
    state = 'left';
    observer.disconnect();
  };
}
