import createPurifier from 'dompurify';
import { isExternalUrl } from '@/core/device/launcher';
import { assetUrl } from '../image/assetUrl';

/**
 * The allowed content: text, tables, pictures, media, frames and route buttons. Scripts, inputs,
 * classes and ids are removed.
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
 * The allowed CSS properties. Anything that could move content out of the body is excluded;
 * `cleanStyle` also drops negative values, and those that could hide another property.
 */
const allowedStyles =
  /^(color|background-color|direction|float|clear|line-height|white-space-collapse|vertical-align|(max-)?width|height|list-style-type|font-(size|weight|style)|text-(align|indent|decoration-.+)|(margin|padding)-.+|border-(?!image).+)$/;

/** The panel's prefix for the app's own assets. */
const assetPrefix = 'asset://assets/';

const purifier = createPurifier(window);

purifier.addHook('uponSanitizeAttribute', (_, attribute) => {
  const { attrName, attrValue } = attribute;
  if (attrName === 'style') attribute.attrValue = cleanStyle(attrValue);
  if (attrValue.startsWith(assetPrefix)) {
    attribute.attrValue = assetUrl(attrValue.slice(assetPrefix.length));
  } else if (attrName.endsWith('href') && attributes.includes(attrName)) {
    // DOMPurify would drop the schemes of other apps.
    attribute.forceKeepAttr = isExternalUrl(attrValue);
  }
});

/** Sanitises an HTML body from the panel, so that it can't run code or affect the app's layout. */
export function cleanHtml(html: string): HTMLElement {
  const clean = purifier.sanitize(html, {
    ALLOWED_TAGS: tags,
    ALLOWED_ATTR: attributes,
    ALLOW_DATA_ATTR: false,
    RETURN_DOM: true,
  }) as HTMLElement | null;
  // A frameset has no body.
  return clean ?? document.createElement('body');
}

function cleanStyle(written: string): string {
  const { style } = document.createElement('span');
  // "skeleton" is the panel's keyword for the page's font size.
  style.cssText = written.replace(/(font-size\s*:\s*)skeleton/gi, '$1var(--text-font-size)');
  return [...style]
    .map((name) => [name, style.getPropertyValue(name)] as const)
    .filter(([name, value]) => allowedStyles.test(name) && !/^-|[;{}]/.test(value))
    .map((pair) => pair.join(': '))
    .join('; ');
}
