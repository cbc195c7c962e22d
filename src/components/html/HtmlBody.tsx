import parse, { attributesToProps, type DOMNode, domToReact, Element } from 'html-react-parser';
import { type CSSProperties, type ReactElement, useMemo } from 'react';
import { launch } from '@/core/device/launcher';
import { BodyFrame } from './BodyFrame';
import { BodyLink } from './BodyLink';
import { BodyPicture } from './BodyPicture';
import { cleanHtml } from './cleanHtml';
import styles from './HtmlBody.module.css';
import { MediaTile } from './MediaTile';
import { RouteButton } from './RouteButton';

/** A body as its author meant it, with parts of our own where the browser's don't serve. */
export default function HtmlBody({ html }: { html: string }) {
  const body = useMemo(() => parse(cleanHtml(html), { replace: bodyParts() }), [html]);
  return <div className={styles.body}>{body}</div>;
}

type Draw = (element: Element) => ReactElement;

function bodyParts(): (node: DOMNode) => ReactElement | undefined {
  const picture: Draw = ({ attribs }) => {
    const { src = '', alt, 'data-href': href } = attribs;
    const onClick = href ? () => launch(href) : undefined;
    return <BodyPicture {...{ src, alt, onClick }} style={pictureStyle(attribs)} />;
  };

  const link: Draw = ({ attribs: { href }, children }) => (
    <BodyLink href={href}>{domToReact(children as DOMNode[], { replace })}</BodyLink>
  );

  const parts: Record<string, Draw> = { ...constantParts, img: picture, a: link };
  const replace = (node: DOMNode) =>
    node instanceof Element ? parts[node.name]?.(node) : undefined;
  return replace;
}

const media: Draw = (element) => <MediaTile url={sourceOf(element)} />;

const constantParts: Record<string, Draw> = {
  video: media,
  audio: media,
  source: media,
  iframe: ({ attribs: { src = '' } }) =>
    /\.mp[34]/i.test(src) ? <MediaTile url={src} /> : <BodyFrame address={src} />,
  button: ({ attribs: { src, title } }) => <RouteButton route={src} title={title} />,
};

/** A media element names its file itself or in the first of its sources. */
function sourceOf({ attribs, children }: Element): string | undefined {
  const sources = children.filter((child) => child instanceof Element);
  return attribs.src ?? sources.find(({ name }) => name === 'source')?.attribs.src;
}

/** The size that the author gave. Both sides in pixels keep the place before the picture comes. */
function pictureStyle({ width: wide, height: high, style: written = '' }: Element['attribs']) {
  const { style = {} } = attributesToProps({ style: written }) as { style?: CSSProperties };
  const { width = wide, height = high, ...rest } = style;
  const [inline, block] = [pixels(width), pixels(height)];
  if (inline && block) return { ...rest, width: inline, aspectRatio: inline / block };
  return width ? { ...rest, width: inline ?? width } : rest;
}

function pixels(length: CSSProperties['width']): number | undefined {
  return /^[\d.]+(px)?$/.test(`${length}`) ? Number.parseFloat(`${length}`) : undefined;
}
