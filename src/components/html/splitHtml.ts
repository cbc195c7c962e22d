/** In characters: what a slow phone cleans and renders within a few frames. */
const pieceSize = 6000;

const endsLine = /^(P|DIV|BR|HR|H\d|UL|OL|TABLE|FIGURE|BLOCKQUOTE|SECTION)$/;

/** Elements that look the same when they are closed at a line's end and opened again. */
const wrapper = /^(DIV|SECTION|ARTICLE|MAIN|CENTER|BLOCKQUOTE|P|FONT|SPAN|B|STRONG|I|EM)$/;

/** Splits a long HTML text at line ends. Each piece reopens the wrappers that it was cut out of. */
export function splitHtml(html: string): string[] {
  if (html.length <= pieceSize) return [html];
  const pieces: string[] = [];
  let piece = '';
  const append = (parent: Element, openTags: string) => {
    for (const node of [...parent.childNodes]) {
      const isLast = !node.nextSibling;
      if (isLongWrapper(node)) {
        const [start, end] = tagsOf(node);
        piece += start;
        append(node, openTags + start);
        piece += end;
      } else piece += sourceOf(node);
      if (isLast || piece.length - openTags.length <= pieceSize) continue;
      if (!endsLine.test(node.nodeName)) continue;
      // The parser closes the open tags by itself.
      pieces.push(piece);
      piece = openTags;
    }
  };
  // A document from DOMParser runs no scripts and loads nothing.
  append(new DOMParser().parseFromString(html, 'text/html').body, '');
  return piece.trim() ? [...pieces, piece] : pieces;
}

const isLongWrapper = (node: Node): node is Element =>
  node instanceof Element && wrapper.test(node.nodeName) && node.innerHTML.length > pieceSize;

function tagsOf(element: Element): [start: string, end: string] {
  const end = `</${element.localName}>`;
  return [sourceOf(element.cloneNode()).slice(0, -end.length), end];
}

function sourceOf(node: Node): string {
  const holder = node.ownerDocument?.createElement('div') as Element;
  holder.append(node);
  return holder.innerHTML;
}
