import { type MouseEvent, type RefObject, type SyntheticEvent, useState } from 'react';
import type { ContainerRect, GenericSlide, ZoomRef } from 'yet-another-react-lightbox';
import styles from './GalleryView.module.css';

interface PhotoSlide extends GenericSlide {
  type: 'photo';
  src: string;
  alt: string;
}

declare module 'yet-another-react-lightbox' {
  interface SlideTypes {
    photo: PhotoSlide;
  }
}

interface ZoomablePhotoProps {
  slide: PhotoSlide;
  /** The size of the screen. */
  rect: ContainerRect;
  zoomRef: RefObject<ZoomRef | null>;
}

/**
 * A photo as large as the screen allows, also a small one. The viewer's own slides limit the zoom
 * by the file's size, and don't let a small photo be moved.
 */
export function ZoomablePhoto({ slide, rect, zoomRef }: ZoomablePhotoProps) {
  const [shape, setShape] = useState<number>();
  const [failed, setFailed] = useState(false);
  const measure = ({ currentTarget: photo }: SyntheticEvent<HTMLImageElement>) =>
    // Some vector pictures have no size.
    setShape(photo.naturalWidth / photo.naturalHeight || 1);
  if (failed) return <p className={styles.failed}>عکس بارگذاری نشد.</p>;
  return (
    <img
      src={slide.src}
      alt={slide.alt}
      draggable={false}
      style={{ width: shape ? Math.min(rect.width, rect.height * shape) : 0 }}
      onLoad={measure}
      onError={() => setFailed(true)}
      onDoubleClick={(event) => zoomRef.current && zoomToNextStep(event, rect, zoomRef.current)}
    />
  );
}

/** Steps from the whole photo to one that fills the screen, to its natural size, and back. */
function zoomToNextStep(
  { currentTarget: photo, clientX, clientY }: MouseEvent<HTMLImageElement>,
  { width, height }: ContainerRect,
  { zoom, changeZoom }: ZoomRef,
): void {
  const filling = Math.max(width / photo.offsetWidth, height / photo.offsetHeight);
  const natural = photo.naturalWidth / photo.offsetWidth;
  const next = [filling, natural].find((step) => step > zoom + 0.01) ?? 1;
  changeZoom(next, false, clientX - innerWidth / 2, clientY - innerHeight / 2);
}
