import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { launch } from '@/core/device/launcher';
import { openGallery } from '../gallery/openGallery';
import styles from './BodyPicture.module.css';
import { keepReadingPosition } from './keepReadingPosition';

interface BodyPictureProps {
  src: string;
  alt?: string;
  /** The author's styles: size, float, margin. */
  style?: CSSProperties;
  /** Opened on tap. Without it, a tap opens the photo viewer. */
  href?: string;
}

/** `--shape` is the aspect ratio again, for a width that depends on it. */
type Size = Pick<CSSProperties, 'width' | 'aspectRatio'> & { '--shape': number };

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
      const shape = width / height;
      seen.set(src, { width, aspectRatio: shape, '--shape': shape });
      const resize = () => flushSync(() => setSize(seen.get(src)));
      keepReadingPosition(frame.current as Element, resize);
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

/** Opens the photo viewer with all of the body's pictures that aren't links. */
function enlarge(picture: Element): void {
  const body = picture.closest('[data-body]') as Element;
  const pictures = [...body.querySelectorAll(`.${styles.picture}:not([data-href]) > img`)];
  const photos = pictures.map((image) => ({ image: (image as HTMLImageElement).src }));
  void openGallery(photos, pictures.indexOf(picture.children[0] as Element));
}
