import 'yet-another-react-lightbox/styles.css';
import { type ReactNode, useRef, useState } from 'react';
import Lightbox, { type ControllerRef, type Slide, type ZoomRef } from 'yet-another-react-lightbox';
import Zoom from 'yet-another-react-lightbox/plugins/zoom';
import { pageStack } from '@/core/router/kivRouter';
import { usePortalContainer } from '../overlay/usePortalContainer';
import { FixedAppBar } from '../page/FixedAppBar';
import { keepSnackBarsAbove } from '../status/keepSnackBarsAbove';
import styles from './GalleryView.module.css';
import { ZoomablePhoto } from './ZoomablePhoto';

export interface GalleryPhoto {
  image: string;
  title?: string;
  text?: string;
  /** Icon buttons shown below the caption. */
  actions?: ReactNode;
}

interface GalleryViewProps {
  /** The title of the bar over the photos. */
  title?: string;
  photos: GalleryPhoto[];
  initialIndex?: number;
}

/** A full-screen photo viewer with right-to-left paging and pinch zoom. */
export function GalleryView({ title, photos, initialIndex = 0 }: GalleryViewProps) {
  const [containerRef, container] = usePortalContainer();
  const [index, setIndex] = useState(initialIndex);
  const [controlsHidden, setControlsHidden] = useState(false);
  const [zoomed, setZoomed] = useState(false);
  const zoomRef = useRef<ZoomRef>(null);
  const viewer = useRef<ControllerRef>(null);
  const showControlsOf = (shown: number) => {
    setIndex(shown);
    // Each photo has its own buttons. A focused one would take the arrow keys with it.
    viewer.current?.focus();
  };
  const toggleControls = () => setControlsHidden(!controlsHidden);
  return (
    <div ref={containerRef}>
      <Lightbox
        open={container !== undefined}
        close={() => pageStack.pop()}
        index={index}
        slides={photos.map(slideOf)}
        plugins={[Zoom]}
        portal={{ root: container }}
        animation={{ fade: 0 }}
        carousel={{ finite: true, padding: 0, spacing: 16 }}
        toolbar={{ buttons: [] }}
        labels={labels}
        controller={{ ref: viewer }}
        zoom={{ ...zoomOptions, ref: zoomRef }}
        on={{
          view: (shown) => showControlsOf(shown.index),
          zoom: ({ zoom }) => setZoomed(zoom > 1),
        }}
        render={{
          // No buttons: a pinch that starts on one isn't recognised.
          buttonPrev: () => null,
          buttonNext: () => null,
          buttonZoom: () => null,
          slide: ({ slide, rect }) =>
            slide.type === 'photo' && <ZoomablePhoto {...{ slide, rect, zoomRef }} />,
          slideContainer: ({ children }) => (
            // biome-ignore lint/a11y: the keyboard reaches the controls without a tap.
            <div className={styles.screen} onClick={toggleControls}>
              {children}
            </div>
          ),
          controls: () =>
            !controlsHidden && !zoomed && <PhotoUI barTitle={title} photo={photos[index]} />,
        }}
      />
    </div>
  );
}

const zoomOptions = {
  supports: ['photo'] as const,
  maxZoom: 200,
  // Turns off the viewer's own double tap, which would jump to 14 times the size.
  doubleTapDelay: 0,
  doubleClickDelay: 0,
};

const slideOf = ({ image, title = '' }: GalleryPhoto): Slide => ({
  type: 'photo',
  src: image,
  alt: title,
});

const labels = {
  Lightbox: 'گالری',
  'Photo gallery': 'عکس‌ها',
  Carousel: 'گالری',
  Slide: 'عکس',
  '{index} of {total}': '{index} از {total}',
};

/** The app bar and caption over a photo. A tap toggles them. */
function PhotoUI({ barTitle, photo }: { barTitle?: string; photo?: GalleryPhoto }) {
  const { title, text, actions } = photo ?? {};
  return (
    <>
      <div className={styles.top}>
        <FixedAppBar title={barTitle} backgroundColor={0xb3000000} elevation={0} />
      </div>
      {(title || text || actions) && (
        <div ref={keepSnackBarsAbove} className={styles.bottom}>
          {title && <h2>{title}</h2>}
          {text && <p>{text}</p>}
          {actions && <div className={styles.actions}>{actions}</div>}
        </div>
      )}
    </>
  );
}
