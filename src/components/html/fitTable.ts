const media = 'img, iframe, video, audio';

/** Whether an element holds neither text nor media. Also true of a picture itself. */
export const isBlank = (element: Element) =>
  !element.textContent?.trim() && !element.querySelector(media);

/** A blank table isn't one: it draws a line. */
export const isTablePart = (element: Element) =>
  element.matches('colgroup, col, td, th') ||
  (element.matches('figure:has(> table), table') && !isBlank(element));

/** Returns the number of a length in per cent, or 0. */
export const shareIn = (length: string) => (length.endsWith('%') ? Number.parseFloat(length) : 0);

/** Returns the width that an author has given an element by its style or its attribute. */
const widthOf = (element: HTMLElement) =>
  element.style.width || (element.getAttribute('width') ?? '');

/** Returns the width inside a block, whose own style and outer elements are already clean. */
function widthIn(block: HTMLElement | null | undefined): string {
  if (!block) return '100cqi';
  const cell = block.style.getPropertyValue('--cell');
  if (cell) return cell;
  const outer = widthIn(block.parentElement);
  const share = shareIn(block.style.width);
  const inset = paddingOf(block.style) + (block.matches('ul, ol, blockquote') ? 22 : 0);
  return share || inset ? `(${outer} * ${share / 100 || 1} - ${inset}px)` : outer;
}

const paddingOf = ({ paddingLeft, paddingRight }: CSSStyleDeclaration) =>
  (Number.parseFloat(paddingLeft) || 0) + (Number.parseFloat(paddingRight) || 0);

/**
 * Divides a table's place between the cells of a row. `--cell` is the width that a cell's pictures
 * may take. If theirs is a share of the cell, this is the cell's own width, too.
 */
export function divideRow(row: Element): void {
  const cells = [...row.children] as HTMLElement[];
  const spacers = cells.filter(isBlank).length;
  const count = cells.length - spacers || 1;
  const place = widthIn(row.closest('table')?.parentElement);
  for (const cell of cells) {
    const width = widthOf(cell);
    const isForIcons = Number.parseFloat(width) < (width.endsWith('%') ? 16 : 100);
    // Borders, and the usual padding of 20 px.
    const inset = 10 + Math.max(20, paddingOf(cell.style));
    const equal = `max(60px, (${place} - ${20 * spacers}px) / ${count} - ${inset}px)`;
    const pictures = [...cell.querySelectorAll<HTMLElement>('img, figure')];
    const hasShares = !isForIcons && pictures.some((each) => widthOf(each).endsWith('%'));
    const own = hasShares ? 'calc(var(--cell) + 20px)' : 'auto';
    const variables = `--cell: ${isForIcons ? '60px' : equal}; --own: ${own}`;
    cell.setAttribute('style', `${cell.getAttribute('style') ?? ''}; ${variables}`);
  }
}

/**
 * Splits a text where a run without spaces may be broken: after a sign or, in a long word, after 20
 * letters. Otherwise a URL or a dotted line would make its column wider than the screen.
 */
export function splitLongRuns(text: string): string[] {
  const pieces = /.{0,11}[^\p{L}\p{M}\p{N}\u200c\u200d]|.{20}/gu;
  return text.replace(/[^ \t\n]{24,}/g, (run) => run.replace(pieces, '$&\0')).split('\0');
}

/** A cell takes its width from its blocks, so theirs are shares of the width that it may take. */
export function fitBlockInCell(element: Element, style: CSSStyleDeclaration): void {
  const isText = !element.querySelector(media) && !isBlank(element);
  if (isText && !style.width.endsWith('%')) style.width = '';
  if (isText) return;
  const padding = paddingOf(style);
  if (Number.parseFloat(style.width)) {
    const width = style.width.replace(/([\d.]+)%/g, 'var(--cell) * $1 / 100');
    style.width = `min(${width}, var(--cell))`;
    style.setProperty('--room', '100%');
  } else if (padding) style.setProperty('--room', `calc(var(--cell) - ${padding}px)`);
}
