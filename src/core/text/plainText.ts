/** Extracts the text of an HTML body. Parses twice, because some bodies contain escaped markup. */
export function plainText(html: string): string {
  const lines = html.replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '$&\n');
  const text = textOf(textOf(lines)).replace('\\n', '');
  // Pictures and whitespace between tags leave blank lines.
  return text.replace(/\s*\n\s*/g, '\n').trim();
}

/** What a body never shows as text: code, and what old browsers show in place of a player or frame. */
const hidden = 'script, style, noscript, audio, video, iframe';

/** A document from DOMParser runs no scripts and loads no pictures. */
function textOf(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of body.querySelectorAll(hidden)) element.remove();
  return body.textContent ?? '';
}
