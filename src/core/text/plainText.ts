/** Extracts the text of an HTML body. Parses twice, because some bodies contain escaped markup. */
export function plainText(html: string): string {
  const lines = html.replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '$&\n');
  const text = textOf(textOf(lines)).replace('\\n', '');
  // Pictures and whitespace between tags leave blank lines.
  return text.replace(/\s*\n\s*/g, '\n').trim();
}

/** A document from DOMParser runs no scripts and loads no pictures. */
const textOf = (html: string): string =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
