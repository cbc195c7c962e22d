/** Fits a clean body to a phone's width. Its author has written it on a wide screen. */
export function fitPhone(body: HTMLElement): HTMLElement {
  const find = (selector: string) => body.querySelectorAll<HTMLElement>(selector);
  find('[height], [style*="height:"], [style*="padding"]').forEach(fitHeight);
  find('tr').forEach(countCells);
  find('table, figure:has(> table), colgroup, col, td, th').forEach(fitTablePart);
  find('[style*="max-width:"]').forEach(fitLimit);
  find('[style*="float:"]:not(a)').forEach(fitFloat);
  find('table [style]:not(img, span, td, th)').forEach(fitBlockInCell);
  find('td, th, :is(td, th) *').forEach(splitLongRuns);
  return body;
}

function fitHeight(element: HTMLElement): void {
  const { style } = element;
  const content = contentOf(element);
  if (content) {
    // The same text is higher on a phone.
    element.removeAttribute('height');
    style.height = '';
  }
  if (content === 'text') return;
  // Such a padding reserves the place of a positioned frame. Here frames aren't positioned.
  if (shareIn(style.paddingTop) > 20) style.paddingTop = '';
  if (shareIn(style.paddingBottom) > 20) style.paddingBottom = '';
}

/** Tells the style sheet by how many cells a row's width is divided, and how much is padding. */
function countCells(row: HTMLElement): void {
  const cells = [...row.children] as HTMLElement[];
  row.style.setProperty('--cells', `${cells.filter(contentOf).length || 1}`);
  row.style.setProperty('--padding', cells.map((cell) => paddingOf(cell, '10px')).join(' + '));
  for (const cell of cells) {
    const width = widthOf(cell);
    // On a page of 600 pixels, so narrow a column is for icons.
    const pixels = pixelsIn(width) ?? shareIn(width) * 6;
    if (pixels && pixels < 100) cell.style.setProperty('--cell', '60px');
  }
}

/** A table needs the whole width, and divides it by what its cells hold. */
function fitTablePart(part: HTMLElement): void {
  // A blank table draws a line.
  if (part.matches('table') && !contentOf(part)) return;
  part.removeAttribute('width');
  for (const name of ['float', 'width', 'max-width']) part.style.removeProperty(name);
}

function fitLimit({ style }: HTMLElement): void {
  // A limit without a number, such as "none", isn't one.
  style.maxWidth = /\d/.test(style.maxWidth) ? `min(${style.maxWidth}, 100%)` : '';
}

/** At the side of a text, a phone has room for a picture with its caption, but not for an article. */
function fitFloat(element: HTMLElement): void {
  const { style } = element;
  const width = widthOf(element);
  if (!style.float || style.float === 'none' || isColumn(element, width)) return;
  const isArticle = (element.textContent ?? '').length > 150 || element.querySelector('table');
  if (isArticle && (pixelsIn(width) ?? 180) >= 180) {
    style.float = '';
    style.width = '';
  } else if (element.matches('img') || element.querySelectorAll('img').length === 1) {
    style.maxWidth = style.maxWidth ? `min(${style.maxWidth}, 50%)` : '50%';
    // Its picture fills it.
    for (const part of element.querySelectorAll<HTMLElement>('[style]')) part.style.float = '';
  }
}

/** Whether a floating element takes the page's width, or shares it with others. */
function isColumn(element: HTMLElement, width: string): boolean {
  if (element.matches('img')) return shareIn(width) >= 80;
  const isWide = shareIn(width) > 0 || Number.parseFloat(width) >= 450;
  return isWide || element.matches('li:not(:has(table))');
}

/** A cell takes its width from its blocks, so theirs are shares of the room in the cell. */
function fitBlockInCell(block: HTMLElement): void {
  const { style, parentElement } = block;
  const isText = contentOf(block) === 'text';
  if (isText ? !shareIn(style.width) : !Number.parseFloat(style.width)) style.width = '';
  const { width, maxWidth, paddingLeft, paddingRight } = style;
  if (!width && !maxWidth && !paddingLeft && !paddingRight) return;
  const outer = parentElement?.closest<HTMLElement>('td, th, [style*="--room:"]');
  const share = shareIn(maxWidth) || shareIn(width) || 100;
  let room = `${outer?.style.getPropertyValue('--room') || 'var(--cell)'} * ${share / 100}`;
  if (width && !shareIn(width)) room = `min(${width}, ${room})`;
  if (width && !isText) style.width = `calc(${room})`;
  style.setProperty('--room', `calc(${room} - (${paddingOf(block, '0px')}))`);
}

/**
 * Lets a run without spaces break after a sign or, in a long word, after 20 letters. Otherwise a
 * URL or a dotted line would make its column wider than the screen.
 */
function splitLongRuns(parent: Element): void {
  const pieces = /.{0,11}[^\p{L}\p{M}\p{N}\p{Cf}]|.{20}/gu;
  for (const text of [...parent.childNodes].filter((node) => node instanceof Text)) {
    const [start = '', ...rest] = text.data
      .replace(/[^ \t\n\p{ExtPict}\p{RI}]{24,}/gu, (run) => run.replace(pieces, '$&\0'))
      .split('\0');
    if (rest.length === 0) continue;
    text.data = start;
    text.after(...rest.flatMap((piece) => [document.createElement('wbr'), piece]));
  }
}

/** Returns what a block holds, if it isn't blank. A picture holds nothing. */
function contentOf(block: Element): 'media' | 'text' | undefined {
  if (block.querySelector('img, iframe, video, audio')) return 'media';
  return block.textContent?.trim() ? 'text' : undefined;
}

/** Returns the number of a length in per cent, or 0. */
const shareIn = (length: string) => (length.endsWith('%') ? Number.parseFloat(length) : 0);

const widthOf = (element: HTMLElement) =>
  element.style.width || (element.getAttribute('width') ?? '');

export function pixelsIn(length?: string | number): number | undefined {
  return /^[\d.]+(px)?$/.test(`${length}`) ? Number.parseFloat(`${length}`) : undefined;
}

/** Returns the sum of the paddings at both sides, for a CSS calculation. */
const paddingOf = ({ style }: HTMLElement, usual: string) =>
  `${style.paddingLeft || usual} + ${style.paddingRight || usual}`.replaceAll('%', 'cqi');
