import 'yet-another-react-lightbox/styles.css';
import { type ReactNode, useState } from 'react';
import Lightbox from 'yet-another-react-lightbox';
import Zoom from 'yet-another-react-lightbox/plugins/zoom';
import { pageStack } from '@/core/router/kivRouter';
import { usePlace } from '../overlay/usePlace';
import { FixedAppBar } from '../page/FixedAppBar';
import styles from './GalleryView.module.css';

export interface GalleryPhoto {
  image: string;
  title?: string;
  text?: string;
  /** Icon buttons for what can be done with the photo. */
  actions?: ReactNode;
}

interface GalleryViewProps {
  photos: GalleryPhoto[];
  /** The photo that is shown first. */
  initialIndex?: number;
}

/** Photos on black that fill the page: turned from right to left, and enlarged with two fingers. */
export function GalleryView({ photos, initialIndex = 0 }: GalleryViewProps) {
  const [placeRef, place] = usePlace();
  const [index, setIndex] = useState(initialIndex);
  const [bare, setBare] = useState(false);
  const [enlarged, setEnlarged] = useState(false);
  return (
    <div ref={placeRef}>
      <Lightbox
        open={place !== undefined}
        close={() => pageStack.pop()}
        index={index}
        slides={photos.map(({ image, title }) => ({ src: image, alt: title }))}
        plugins={[Zoom]}
        portal={{ root: place }}
        animation={{ fade: 0 }}
        carousel={{ finite: true, padding: 0, spacing: 16, imageProps }}
        toolbar={{ buttons: [] }}
        labels={labels}
        zoom={{ maxZoomPixelRatio: 4 }}
        on={{
          view: (shown) => setIndex(shown.index),
          click: () => setBare(!bare),
          zoom: ({ zoom }) => setEnlarged(zoom > 1),
        }}
        render={{
          // A pinch that begins on a button would be lost.
          buttonPrev: () => null,
          buttonNext: () => null,
          buttonZoom: () => null,
          iconError: () => <p className={styles.failed}>عکس بارگذاری نشد.</p>,
          controls: () => !bare && !enlarged && <PhotoUI photo={photos[index]} />,
        }}
      />
    </div>
  );
}

/** A small photo, too, is as large as the screen lets it be. */
const imageProps = {
  style: { width: '100%', height: '100%', maxWidth: '100%', maxHeight: '100%' },
};

const labels = {
  Lightbox: 'گالری',
  'Photo gallery': 'عکس‌ها',
  Carousel: 'گالری',
  Slide: 'عکس',
  '{index} of {total}': '{index} از {total}',
};

/** What lies over a photo until it is tapped. */
function PhotoUI({ photo }: { photo?: GalleryPhoto }) {
  const { title, text, actions } = photo ?? {};
  return (
    <>
      <div className={styles.top}>
        <FixedAppBar backgroundColor={0xb3000000} elevation={0} />
      </div>
      {(title || text || actions) && (
        <div className={styles.bottom}>
          {title && <h2>{title}</h2>}
          {text && <p>{text}</p>}
          {actions && <div className={styles.actions}>{actions}</div>}
        </div>
      )}
    </>
  );
}
