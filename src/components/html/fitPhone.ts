/** Adapts an element's style, which its author has written on a wide screen. */
export function fitPhone(element: Element, style: CSSStyleDeclaration): void {
  // The same text is higher on a phone.
  if (style.height && !isBlank(element)) style.height = '';
  // Such a padding reserves the place of a positioned frame. Here frames aren't positioned.
  for (const padding of ['padding-top', 'padding-bottom']) {
    if (shareIn(style.getPropertyValue(padding)) > 20) style.removeProperty(padding);
  }
  const room = isSidePicture(element, style) ? '50%' : '100%';
  style.maxWidth = /\d/.test(style.maxWidth) ? `min(${style.maxWidth}, ${room})` : room;
  if (isTablePart(element)) {
    // A table needs the whole width, and divides it by what its cells hold.
    style.float = '';
    style.width = '';
  } else if (element.closest('table') && !element.matches('img')) fitCell(element, style);
}

/** A cell takes its width from its blocks, so theirs are shares of the width that it may take. */
function fitCell(element: Element, style: CSSStyleDeclaration): void {
  const isText = !element.querySelector(media) && !isBlank(element);
  if (isText && !style.width.endsWith('%')) style.width = '';
  if (isText || !Number.parseFloat(style.width)) return;
  style.width = `min(${style.width.replace(/([\d.]+)%/g, 'var(--cell) * $1 / 100')}, var(--cell))`;
  style.setProperty('--room', '100%');
}

const media = 'img, iframe, video, audio';

/** Whether an element holds neither text nor media. Also true of a picture itself. */
const isBlank = (element: Element) => !element.textContent?.trim() && !element.querySelector(media);

/** A blank table isn't one: it draws a line. */
export const isTablePart = (element: Element) =>
  element.matches('colgroup, col, td, th') ||
  (element.matches('figure:has(> table), table') && !isBlank(element));

const shareIn = (length: string) => (length.endsWith('%') ? Number.parseFloat(length) : 0);

/** A picture beside a text, alone or with its caption. */
function isSidePicture(element: Element, { float, width }: CSSStyleDeclaration): boolean {
  if (!/left|right/.test(float)) return false;
  const outer = element.parentElement?.closest<HTMLElement>(':not(a)[style*="float"]');
  if (outer && isSidePicture(outer, outer.style)) return false;
  if (element.matches('img')) return shareIn(width || `${element.getAttribute('width')}`) < 80;
  // Several pictures, a long text or a share of the width make a column of the page.
  const isColumn = element.querySelectorAll('img').length !== 1 || width.includes('%');
  const isNarrow = element.matches('figure') || Number.parseFloat(width) < 450;
  return isNarrow && !isColumn && (element.textContent ?? '').length < 150;
}

/**
 * Divides the width of the body, or of the outer cell, between the cells of a row. `--cell` is the
 * width that a cell's pictures may take.
 */
export function divideRow(row: Element): void {
  const outer = row.parentElement?.closest<HTMLElement>('td, th')?.style.getPropertyValue('--cell');
  const cells = [...row.children] as HTMLElement[];
  const spacers = cells.filter(isBlank).length;
  const count = cells.length - spacers || 1;
  // A cell has 20 px of padding, and may have borders.
  const equal = `max(60px, (${outer || '100cqi'} - ${20 * spacers}px) / ${count} - 30px)`;
  for (const cell of cells) {
    const width = cell.style.width || `${cell.getAttribute('width')}`;
    const isForIcons = Number.parseFloat(width) < (width.endsWith('%') ? 16 : 100);
    const style = cell.getAttribute('style') ?? '';
    cell.setAttribute('style', `${style}; --cell: ${isForIcons ? '60px' : equal}`);
  }
}

/**
 * Splits a text where a run without spaces may be broken: after a sign or, in a long word, after 20
 * characters. Otherwise a URL or a dotted line would make its column wider than the screen.
 */
export function splitLongRuns(text: string): string[] {
  const pieces = /.{0,19}[^\p{L}\p{M}\p{N}\u200c]|.{20}/gu;
  return text.replace(/[^ \t\n]{24,}/g, (run) => run.replace(pieces, '$&\0')).split('\0');
}
