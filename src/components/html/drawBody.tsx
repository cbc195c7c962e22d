/*
 * Turns an HTML string into React elements. `cleanHtml` runs first, so the parser sees only what
 * it lets through; `replace` then looks up each element's name in `parts`. Parts that keep their
 * children pass them to `draw`, which applies `replace` again at the next depth.
 */
import parse, { attributesToProps, type DOMNode, domToReact, Element } from 'html-react-parser';
import type { CSSProperties, ReactElement } from 'react';
import { BodyFrame } from './BodyFrame';
import { BodyLink } from './BodyLink';
import { BodyPicture } from './BodyPicture';
import { cleanHtml } from './cleanHtml';
import { MediaTile } from './MediaTile';
import { RouteButton } from './RouteButton';

/** Draws an HTML text, with parts of our own where the browser's don't serve. */
export const drawBody = (html: string) => parse(cleanHtml(html), { replace });

/**
 * Returning undefined leaves the node to the parser's default rendering.
 */
const replace = (node: DOMNode): ReactElement | undefined =>
  node instanceof Element ? parts[node.name]?.(node) : undefined;

/**
 * Without `replace` here, a picture inside a link would stay a plain <img>.
 */
const draw = (nodes: Element['children']) => domToReact(nodes as DOMNode[], { replace });

const media = (element: Element) => <MediaTile url={sourceOf(element)} />;

const parts: Record<string, (element: Element) => ReactElement> = {
  video: media,
  audio: media,
  source: media,
  img: ({ attribs }) => (
    <BodyPicture
      src={attribs.src ?? ''}
      alt={attribs.alt}
      href={attribs['data-href']}
      style={pictureStyle(attribs)}
    />
  ),
  iframe: ({ attribs: { src = '' } }) =>
    playable.test(src) ? <MediaTile url={src} /> : <BodyFrame address={src} />,
  // Lacking a route or a title, a button keeps only its content.
  button: ({ attribs: { src, title }, children }) =>
    src && title ? <RouteButton route={src} title={title} /> : <span>{draw(children)}</span>,
  a: ({ attribs: { href }, children }) => <BodyLink href={href}>{draw(children)}</BodyLink>,
};

/** Every phone plays these. */
const playable = /\.mp[34]/i;

/** A media element names its file itself, or offers several in its sources. */
function sourceOf({ attribs, children }: Element): string | undefined {
  const sources = children.flatMap((child) =>
    child instanceof Element && child.name === 'source' ? (child.attribs.src ?? []) : [],
  );
  // With "a.webm" and "b.mp4" as sources, "b.mp4" wins; without a playable one, the first is
  // taken.
  return attribs.src || sources.find((source) => playable.test(source)) || sources[0];
}

/** The size that the author gave. Both sides in pixels keep the place before the picture comes. */
function pictureStyle({ width: wide, height: high, style: written = '' }: Element['attribs']) {
  const { style = {} } = attributesToProps({ style: written }) as { style?: CSSProperties };
  // The style wins over the attributes, which only fill in what it leaves out.
  const { width = wide, height = high, ...rest } = style;
  const [inline, block] = [pixels(width), pixels(height)];
  // 300 by 150 becomes width 300 and ratio 2, so the height follows if the width shrinks.
  if (inline && block) return { ...rest, width: inline, aspectRatio: inline / block };
  if (block && !width) return { ...rest, width: 'auto', height: block };
  // A width such as "50%" passes unchanged, and a height beside it is dropped.
  return width ? { ...rest, width: inline ?? width } : rest;
}

/**
 * Reads "300" and "300px" as 300; "50%", "auto" and a missing length give undefined.
 */
function pixels(length: CSSProperties['width']): number | undefined {
  return /^[\d.]+(px)?$/.test(`${length}`) ? Number.parseFloat(`${length}`) : undefined;
}
