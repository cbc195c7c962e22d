/** In characters: what a slow phone cleans and draws within a few frames. */
const pieceSize = 6000;

const endsLine = /^(P|DIV|BR|HR|H\d|UL|OL|TABLE|FIGURE|BLOCKQUOTE|SECTION)$/;

/** Cuts a long HTML text between the elements that stand in it side by side, where a line ends. */
export function splitHtml(html: string): string[] {
  if (html.length <= pieceSize) return [html];
  // A document that nobody sees runs nothing and loads nothing.
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  const pieces: string[] = [];
  let piece = '';
  for (const node of [...body.childNodes]) {
    piece += sourceOf(node);
    if (piece.length > pieceSize && endsLine.test(node.nodeName)) {
      pieces.push(piece);
      piece = '';
    }
  }
  return piece.trim() ? [...pieces, piece] : pieces;
}

function sourceOf(node: ChildNode): string {
  const frame = node.ownerDocument?.createElement('div') as Element;
  frame.append(node);
  return frame.innerHTML;
}
