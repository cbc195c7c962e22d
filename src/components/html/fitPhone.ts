import { fitBlockInCell, isBlank, isTablePart, shareIn } from './fitTable';

/** Adapts an element's style, which its author has written on a wide screen. */
export function fitPhone(element: Element, style: CSSStyleDeclaration): void {
  // The same text is higher on a phone.
  if (style.height && !isBlank(element)) style.height = '';
  // Such a padding reserves the place of a positioned frame. Here frames aren't positioned.
  for (const padding of ['padding-top', 'padding-bottom']) {
    if (shareIn(style.getPropertyValue(padding)) > 20) style.removeProperty(padding);
  }
  const room = isSidePicture(element, style) ? '50%' : '';
  const hasLimit = /\d/.test(style.maxWidth);
  style.maxWidth = hasLimit ? `min(${style.maxWidth}, ${room || '100%'})` : room;
  if (isTablePart(element)) {
    // A table needs the whole width, and divides it by what its cells hold.
    style.float = '';
    style.width = '';
  } else if (element.closest('table') && !element.matches('img')) fitBlockInCell(element, style);
}

/** A picture beside a text, alone or with its caption. */
function isSidePicture(element: Element, { float, width }: CSSStyleDeclaration): boolean {
  if (!/left|right/.test(float)) return false;
  const outer = element.parentElement?.closest<HTMLElement>(':not(a)[style*="float"]');
  if (outer && isSidePicture(outer, outer.style)) return false;
  if (element.matches('img')) return shareIn(width || `${element.getAttribute('width')}`) < 80;
  // Several pictures, a long text or a share of the width make a column of the page.
  if (element.querySelectorAll('img').length !== 1 || width.includes('%')) return false;
  if (element.matches('li') || (element.textContent ?? '').length > 150) return false;
  return element.matches('figure') || Number.parseFloat(width) < 450;
}
