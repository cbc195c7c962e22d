import createPurifier from 'dompurify';
import { leadsOut } from '@/core/device/launcher';
import { assetUrl } from '../image/assetUrl';

/**
 * What a body may hold: texts, tables, pictures, media, frames, and buttons that follow a route.
 * Nothing that runs, asks for input, or has a class or an id that the app's styles know.
 */
const tags = [
  ...['a', 'abbr', 'b', 'bdi', 'bdo', 'big', 'br', 'cite', 'code', 'del', 'em', 'font', 'i', 'ins'],
  ...['kbd', 'mark', 'q', 's', 'small', 'span', 'strike', 'strong', 'sub', 'sup', 'u', 'wbr'],
  ...['address', 'article', 'blockquote', 'center', 'details', 'div', 'figcaption', 'figure'],
  ...['footer', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'header', 'hr', 'main', 'p', 'pre', 'section'],
  ...['summary', 'dd', 'dl', 'dt', 'li', 'ol', 'ul'],
  ...['caption', 'col', 'colgroup', 'table', 'tbody', 'td', 'tfoot', 'th', 'thead', 'tr'],
  ...['audio', 'button', 'iframe', 'img', 'source', 'video'],
];

const attributes = [
  ...['href', 'src', 'data-href', 'title', 'alt', 'style', 'dir', 'lang', 'width', 'height'],
  ...['align', 'valign', 'color', 'size', 'start', 'type', 'colspan', 'rowspan', 'border'],
];

/**
 * How a text may be set. Left out is all that could lift it out of its place in the page, and so
 * are negative margins.
 */
const looks =
  /^(color|background-color|direction|float|clear|line-height|white-space-collapse|vertical-align|(max-)?width|height|list-style-type|font-(size|weight|style)|text-(align|indent|decoration-.+)|(margin|padding)-.+|border-(?!image).+)$/;

/** So the panel names the app's own pictures. */
const ownPicture = 'asset://assets/';

const purifier = createPurifier(window);

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (attrName === 'style') attribute.attrValue = cleanStyle(attrValue);
  if (attrValue.startsWith(ownPicture)) {
    attribute.attrValue = assetUrl(attrValue.slice(ownPicture.length));
  } else if (attrName.endsWith('href') && attributes.includes(attrName)) {
    // The purifier knows only the web's own schemes, not those of other apps.
    attribute.forceKeepAttr = leadsOut(attrValue);
  }
});

/** A body from the panel, free of all that could run code or touch the app around it. */
export function cleanHtml(html: string): string {
  return purifier.sanitize(html, {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: attributes,
    ALLOW_DATA_ATTR: false,
  });
}

function cleanStyle(written: string): string {
  const { style } = document.createElement('span');
  // "skeleton" is the panel's word for the text size of the page.
  style.cssText = written.replace(/(font-size\s*:\s*)skeleton/gi, '$1var(--text-font-size)');
  return [...style]
    .map((name) => [name, style.getPropertyValue(name)] as const)
    .filter(([name, value]) => looks.test(name) && !value.startsWith('-'))
    .map((pair) => pair.join(': '))
    .join('; ');
}
