import parse, { attributesToProps, type DOMNode, domToReact, Element } from 'html-react-parser';
import type { CSSProperties, ReactElement } from 'react';
import { BodyFrame } from './BodyFrame';
import { BodyLink } from './BodyLink';
import { BodyPicture } from './BodyPicture';
import { cleanHtml } from './cleanHtml';
import { fitPhone, pixelsIn } from './fitPhone';
import { MediaTile } from './MediaTile';
import { RouteButton } from './RouteButton';

/** Sanitises and renders HTML, with our own components for media, pictures, frames and links. */
export const renderBody = (html: string) => parse(fitPhone(cleanHtml(html)).innerHTML, { replace });

const replace = (node: DOMNode): ReactElement | undefined =>
  node instanceof Element ? parts[node.name]?.(node) : undefined;

const renderChildren = (nodes: Element['children']) => domToReact(nodes as DOMNode[], { replace });

const media = (element: Element) => <MediaTile url={sourceOf(element)} />;

const parts: Record<string, (element: Element) => ReactElement> = {
  video: media,
  audio: media,
  source: media,
  img: ({ attribs }) => (
    <BodyPicture
      src={attribs.src ?? ''}
      alt={attribs.alt}
      href={attribs['data-href'] || undefined}
      style={pictureStyle(attribs)}
    />
  ),
  iframe: ({ attribs: { src = '' } }) =>
    playable.test(src) ? <MediaTile url={src} /> : <BodyFrame address={src} />,
  button: ({ attribs: { src, title }, children }) =>
    src && title ? (
      <RouteButton route={src} title={title} />
    ) : (
      <span>{renderChildren(children)}</span>
    ),
  a: ({ attribs: { href }, children }) => (
    <BodyLink href={href}>{renderChildren(children)}</BodyLink>
  ),
};

/** Formats that every phone plays. */
const playable = /\.mp[34]/i;

/** A media element has either a `src` of its own or <source> children. */
function sourceOf({ attribs, children }: Element): string | undefined {
  const sources = children.flatMap((child) =>
    child instanceof Element && child.name === 'source' ? (child.attribs.src ?? []) : [],
  );
  return attribs.src || sources.find((source) => playable.test(source)) || sources[0];
}

/** The author's size. With both sides in pixels, the space is reserved before the picture loads. */
function pictureStyle({ width: wide, height: high, style: written = '' }: Element['attribs']) {
  const { style = {} } = attributesToProps({ style: inRoom(written) }) as { style?: CSSProperties };
  const { width = wide && inRoom(wide), height = high, ...rest } = style;
  const [inline, block] = [pixelsIn(width), pixelsIn(height)];
  if (inline && block) return { ...rest, width: inline, aspectRatio: inline / block };
  if (width && width !== 'auto') return { ...rest, width: inline ?? width };
  return block ? { ...rest, width: `calc(${block}px * var(--shape, 1.5))` } : rest;
}

/** A cell takes its width from its pictures, so their shares are shares of the room that they have. */
const inRoom = (css: string) => css.replace(/([\d.]+)%/g, 'calc(var(--room) * $1 / 100)');
