/** What an HTML body says, without its looks. Read twice: some bodies hold their markup as text. */
export function plainText(html: string): string {
  const lines = html.replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '$&\n');
  const text = textOf(textOf(lines)).replace('\\n', '');
  // Where pictures stood, and between the tags, there are lines with nothing on them.
  return text.replace(/\s*\n\s*/g, '\n').trim();
}

/** A document of its own runs no scripts and loads no pictures. */
const textOf = (html: string): string =>
  new DOMParser().parseFromString(html, 'text/html').body.textContent ?? '';
