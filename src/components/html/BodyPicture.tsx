import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { launch } from '@/core/device/launcher';
import { openGallery } from '../gallery/openGallery';
import { scrollerAround } from '../page/scrollerAround';
import styles from './BodyPicture.module.css';

interface BodyPictureProps {
  src: string;
  alt?: string;
  /** The author's styles: size, float, margin. */
  style?: CSSProperties;
  /** Opened on tap. Without it, a tap opens the photo viewer. */
  href?: string;
}

type Size = Pick<CSSProperties, 'width' | 'aspectRatio'>;

/** The sizes of the pictures seen so far, so that their space is reserved on the next visit. */
const seen = new Map<string, Size>();

/** A lazily loaded picture. It takes its own size as soon as the first bytes of its file tell it. */
export function BodyPicture({ src, alt = '', style, href }: BodyPictureProps) {
  const frame = useRef<HTMLButtonElement>(null);
  const [size, setSize] = useState(() => seen.get(src));
  const [loaded, setLoaded] = useState(false);
  useEffect(() => {
    const image = frame.current?.querySelector('img');
    if (!image || size) return;
    const takeSize = () => {
      const { naturalWidth: width, naturalHeight: height } = image;
      if (!width || !height) return;
      seen.set(src, { width, aspectRatio: width / height });
      resize(frame.current as Element, () => setSize(seen.get(src)));
    };
    // The <img> changes its shape with the first bytes, long before a large file is loaded.
    const observer = new ResizeObserver(takeSize);
    observer.observe(image);
    // A picture of the frame's shape doesn't change.
    image.addEventListener('load', takeSize);
    return () => {
      observer.disconnect();
      image.removeEventListener('load', takeSize);
    };
  }, [size, src]);
  return (
    <button
      ref={frame}
      type="button"
      className={styles.picture}
      data-loaded={loaded}
      data-sized={Boolean(size ?? style?.aspectRatio)}
      style={{ ...size, ...style }}
      aria-label={alt || 'تصویر'}
      data-href={href}
      onClick={(event) => {
        // Inside a link, a tap acts on the picture, not the link.
        event.preventDefault();
        event.stopPropagation();
        if (href) launch(href);
        else enlarge(event.currentTarget);
      }}
    >
      <img
        src={src}
        alt=""
        loading="lazy"
        decoding="async"
        onLoad={() => setLoaded(true)}
        onError={({ currentTarget }) => {
          // Reveals the app's placeholder instead of the browser's broken-image icon.
          currentTarget.style.visibility = 'hidden';
        }}
      />
    </button>
  );
}

/** Resizes a picture. If the reader has scrolled past it, the text below it stays in place. */
function resize(frame: Element, setSize: () => void): void {
  const panel = scrollerAround(frame.parentElement);
  const before = frame.getBoundingClientRect();
  const isPassed = panel && isScrolledPast(frame, panel);
  flushSync(setSize);
  if (isPassed) panel.scrollTop += frame.getBoundingClientRect().bottom - before.bottom;
}

/** Whether the picture's upper edge has left the view. */
function isScrolledPast(frame: Element, panel: HTMLElement): boolean {
  const boxOf = (element?: Element | null) => element?.getBoundingClientRect();
  // The panel may itself be scrolled out of the page, and the page's tabs may stick to its top.
  const page = scrollerAround(panel.parentElement);
  const tabs = frame.closest('[role=tabpanel]')?.previousElementSibling;
  const edges = [boxOf(panel)?.top, boxOf(page)?.top, boxOf(tabs)?.bottom];
  return edges.some((edge = 0) => frame.getBoundingClientRect().top < edge);
}

/** Opens the photo viewer with all of the body's pictures that aren't links. */
function enlarge(picture: Element): void {
  const body = picture.closest('[data-body]') as Element;
  const pictures = [...body.querySelectorAll(`.${styles.picture}:not([data-href]) > img`)];
  const photos = pictures.map((image) => ({ image: (image as HTMLImageElement).src }));
  void openGallery(photos, pictures.indexOf(picture.children[0] as Element));
}
