/** Fits a clean body to a phone's width. Its author has written it on a wide screen. */
export function fitPhone(body: HTMLElement): HTMLElement {
  const find = (selector: string) => [...body.querySelectorAll<HTMLElement>(selector)];
  // Links and buttons are rendered without their styles.
  for (const link of find('a, button')) link.removeAttribute('style');
  // The order matters: `countCells`, for example, reads the widths that `fitTablePart` removes.
  find('[height], [style*="height:"], [style*="padding"]').forEach(fitHeight);
  find('[style*="max-width:"]').forEach(fitLimit);
  find('[style*="float:"]:not(table, td, th)').forEach(fitFloat);
  find('tr').forEach(countCells);
  find('table, figure:has(> table), colgroup, col, td, th').forEach(fitTablePart);
  // From the inside out: `roomIn` reads the widths that authors have given to outer blocks.
  const blocks = find('table [style]:not(td, th, img, span:not([style*="float:"]))');
  blocks.reverse().forEach(fitBlockInCell);
  find('td, th, :is(td, th) *').forEach(splitLongRuns);
  return body;
}

function fitHeight(element: HTMLElement): void {
  const { style } = element;
  if (!isBlank(element)) {
    // The same text is higher on a phone.
    element.removeAttribute('height');
    style.height = '';
  }
  const [top, bottom] = [shareIn(style.paddingTop), shareIn(style.paddingBottom)];
  const isBanner = top && bottom && element.textContent?.trim();
  if (isBanner) return;
  // A high padding keeps a place for a positioned frame. Frames aren't positioned here.
  if (top > 20) style.paddingTop = '';
  if (bottom > 20) style.paddingBottom = '';
}

function fitLimit({ style }: HTMLElement): void {
  // "none" would override the style sheet's limit.
  style.maxWidth = /\d/.test(style.maxWidth) ? `min(${style.maxWidth}, 100%)` : '';
}

/** At the side of a text, a phone has room for a picture with its caption, but not for an article. */
function fitFloat(element: HTMLElement): void {
  const { style, parentElement } = element;
  const isInSmallBox = parentElement?.closest('[style*=", 50%)"]');
  if (!style.float || style.float === 'none' || isColumn(element) || isInSmallBox) return;
  const isArticle = (element.textContent ?? '').length > 150 || element.querySelector('table');
  const isBox = style.width || element.matches('figure');
  // A narrower box leaves room for the text beside it.
  if (isArticle && (pixelsIn(style.width) ?? 180) >= 180) {
    style.float = '';
    style.width = '';
  } else if (element.matches('img') || (isBox && element.querySelectorAll('img').length === 1)) {
    style.maxWidth = `min(${style.maxWidth || '100%'}, 50%)`;
  }
}

/** Whether a floating element takes the page's width, or shares it with others. */
function isColumn(element: HTMLElement): boolean {
  if (element.matches('img')) return shareIn(widthOf(element)) >= 80;
  const { width } = element.style;
  const isWide = (pixelsIn(width) ?? 0) >= 450;
  return isWide || width.includes('%') || element.matches('li:not(:has(table))');
}

/** Tells the style sheet by how many cells a row's width is divided, and how much is padding. */
function countCells(row: HTMLElement): void {
  const cells = [...row.children] as HTMLElement[];
  row.style.setProperty('--cells', `${cells.filter((cell) => !isBlank(cell)).length || 1}`);
  // Pictures may have margins, so that a cell without padding needs room for them.
  const least = (cell: Element) => (cell.querySelector('table') ? '0px' : '20px');
  const paddings = cells.map((cell) => `max(${least(cell)}, ${paddingOf(cell, '10px')})`);
  row.style.setProperty('--padding', paddings.join(' + '));
  for (const cell of cells) {
    const width = widthOf(cell);
    // Such a narrow column is for icons.
    const isNarrow = (pixelsIn(width) ?? 100) < 100 || (shareIn(width) || 16) < 16;
    if (isNarrow) cell.style.setProperty('--cell', '60px');
  }
}

/** A table needs the whole width, and divides it by what its cells hold. */
function fitTablePart(part: HTMLElement): void {
  // A blank table draws a line.
  if (part.matches('table') && isBlank(part)) return;
  part.removeAttribute('width');
  for (const name of ['float', 'width', 'max-width']) part.style.removeProperty(name);
  if (part.matches('table:not(table *)')) {
    part.style.setProperty('--place', roomIn(part.parentElement));
  }
}

/** A cell takes its width from its blocks, so theirs are shares of the room in the cell. */
function fitBlockInCell(block: HTMLElement): void {
  const { style } = block;
  const isText = !isBlank(block) && !block.querySelector(media);
  // A text needs no width in pixels.
  if (isText && !shareIn(style.width)) style.width = '';
  const [room, width] = [roomIn(block), `calc(${widthIn(block)})`];
  if (shareIn(style.maxWidth) === 50) style.maxWidth = width;
  if (Number.parseFloat(style.width) && !isText) style.width = width;
  // A cell is only as wide as its table, so that a share of it would be too narrow for the table.
  if (isText && style.width && block.querySelector('table')) style.minWidth = width;
  style.setProperty('--room', `calc(${room})`);
}

/** Returns the width inside a block, as a term of a CSS calculation. */
function roomIn(block: HTMLElement | null): string {
  if (!block) return '100cqi';
  if (block.matches('td, th')) return 'var(--cell)';
  const isIndented = block.matches('ul, ol, blockquote');
  const padding = paddingOf(block, isIndented ? '11px' : '0px');
  return padding === '0px + 0px' ? widthIn(block) : `max(40px, ${widthIn(block)} - (${padding}))`;
}

function widthIn({ style: { width, maxWidth }, parentElement }: HTMLElement): string {
  const outer = roomIn(parentElement);
  const share = Math.min(shareIn(maxWidth) || 100, shareIn(width) || 100);
  const most = share < 100 ? `${outer} * ${share / 100}` : outer;
  return Number.parseFloat(width) && !shareIn(width) ? `min(${width}, ${most})` : most;
}

/**
 * Lets a run without spaces break after a sign or, in a long word, after 20 letters. Otherwise a
 * URL or a dotted line would make its column wider than the screen.
 */
function splitLongRuns(parent: Element): void {
  const pieces = /.{0,11}[^\p{L}\p{M}\p{N}\u200c\u200d]|.{20}/gu;
  for (const text of [...parent.childNodes].filter((node) => node instanceof Text)) {
    const marked = text.data.replace(/[^ \t\n]{24,}/g, (run) => run.replace(pieces, '$&\0'));
    const [start = '', ...rest] = marked.split('\0');
    if (rest.length === 0) continue;
    text.data = start;
    text.after(...rest.flatMap((piece) => [document.createElement('wbr'), piece]));
  }
}

const media = 'img, iframe, video, audio';

/** Whether an element holds neither text nor media. Also true of a picture itself. */
const isBlank = (element: Element) => !element.textContent?.trim() && !element.querySelector(media);

/** Returns the last number of a length that ends in per cent, as "min(300px, 50%)" does, or 0. */
const shareIn = (length: string) => Number(/([\d.]+)%\)*$/.exec(length)?.[1] ?? 0);

export function pixelsIn(length?: string | number): number | undefined {
  return /^[\d.]+(px)?$/.test(`${length}`) ? Number.parseFloat(`${length}`) : undefined;
}

const widthOf = (element: HTMLElement) =>
  element.style.width || (element.getAttribute('width') ?? '');

/** Returns the sum of the paddings at both sides, for a CSS calculation. */
const paddingOf = ({ style }: HTMLElement, fallback: string) =>
  [style.paddingLeft, style.paddingRight]
    .map((padding) => (/^\d/.test(padding) ? padding.replace('%', 'cqi') : fallback))
    .join(' + ');
