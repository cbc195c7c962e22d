/**
 * Returns whether a style may be kept. Authors write on wide screens: on a phone the same text is
 * higher, and a table needs the whole width and has to divide it by what its cells hold.
 */
export function fitsPhone(element: Element, property: string, value: string): boolean {
  switch (property) {
    case 'height':
      return isEmpty(element);
    case 'width':
      return !isTablePart(element) && (isEmpty(element) || !element.closest('table'));
    case 'float':
      return !isTablePart(element);
    case 'padding-top':
    case 'padding-bottom':
      return !value.endsWith('%');
    default:
      return true;
  }
}

/** Pictures, and blocks that only draw a line or keep a distance, have the same size on any screen. */
const isEmpty = (element: Element) =>
  !element.textContent?.trim() && !element.querySelector('img, iframe, video, audio');

const isTablePart = (element: Element) =>
  element.matches('figure:has(> table), table, colgroup, col, td, th');

/** Returns the `max-width` of an element: the author's, as far as there is room. */
export function widestOnPhone(element: Element, style: CSSStyleDeclaration): string {
  const room = isSidePicture(element, style) ? '50%' : '100%';
  return /^\d/.test(style.maxWidth) ? `min(${style.maxWidth}, ${room})` : room;
}

/** A picture beside a text, alone or with its caption. */
function isSidePicture(element: Element, { float, width }: CSSStyleDeclaration): boolean {
  if (!/left|right/.test(float)) return false;
  if (element.matches('img')) return width !== '100%';
  // A long text, or a width in per cent, makes a column of the page.
  const isColumn = (element.textContent ?? '').length > 200 || width.endsWith('%');
  return !isColumn && !element.closest('table') && element.matches(':has(img)');
}
