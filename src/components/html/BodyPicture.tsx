import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { launch } from '@/core/device/launcher';
import { openGallery } from '../gallery/openGallery';
import styles from './BodyPicture.module.css';

interface BodyPictureProps {
  src: string;
  alt?: string;
  /** How its author set it: size, float, margin. */
  style?: CSSProperties;
  /** Where a tap leads; else it opens the viewer. */
  href?: string;
}

type Size = Pick<CSSProperties, 'width' | 'aspectRatio'>;

/** Pictures that were seen before have their place from the start. */
const seen = new Map<string, Size>();

/**
 * A picture that loads when it comes near. Only then is its size known: it waits in a frame, and
 * takes its own size while it is out of sight, so that no text moves under the reader's eyes.
 */
export function BodyPicture({ src, alt = '', style, href }: BodyPictureProps) {
  const frame = useRef<HTMLButtonElement>(null);
  const [size, setSize] = useState(() => seen.get(src));
  const [arrived, setArrived] = useState(false);
  useEffect(() => {
    if (!arrived || size) return;
    const observer = new IntersectionObserver(([entry]) => {
      if (!entry?.isIntersecting) setSize(seen.get(src));
    });
    observer.observe(frame.current as Element);
    return () => observer.disconnect();
  }, [arrived, size, src]);
  return (
    <button
      ref={frame}
      type="button"
      className={styles.picture}
      data-arrived={arrived}
      data-sized={Boolean(size ?? style?.aspectRatio)}
      style={{ ...size, ...style }}
      aria-label={alt || 'تصویر'}
      data-href={href}
      onClick={(event) => {
        // One that stands in a link is still a picture.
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
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) => {
          seen.set(src, { width, aspectRatio: width / height });
          setArrived(true);
        }}
        onError={({ currentTarget }) => {
          // The frame shows the app's placeholder, not the browser's torn picture.
          currentTarget.style.visibility = 'hidden';
        }}
      />
    </button>
  );
}

/** Opens the viewer, which turns through all pictures of the body that don't lead elsewhere. */
function enlarge(picture: Element): void {
  const body = picture.closest('[data-body]') as Element;
  const pictures = [...body.querySelectorAll(`.${styles.picture}:not([data-href]) > img`)];
  const photos = pictures.map((image) => ({ image: (image as HTMLImageElement).src }));
  void openGallery(photos, pictures.indexOf(picture.children[0] as Element));
}
