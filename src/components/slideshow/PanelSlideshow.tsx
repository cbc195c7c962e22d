import type { CSSProperties } from 'react';
import type { NetworkSlideShowResModel, SlideshowState } from '@/core/api/panelSlideshow';
import { useDesign } from '@/core/design/DesignContext';
import { PreLoader } from '../loader/PreLoader';
import { StateStatusBuilder } from '../status/StateStatusBuilder';
import { KivSlideshow } from './KivSlideshow';
import styles from './KivSlideshow.module.css';

interface PanelSlideshowProps {
  controller: SlideshowState;
  height: number;
  /** If false, slides keep only their picture and link. */
  captions?: boolean;
  /** How many pixels the following content overlaps the slides. */
  overlap?: number;
}

const withoutCaption = ({ image, link, title }: NetworkSlideShowResModel) => ({
  image,
  link,
  name: title,
});

// Constant, because React would clear the element when it gets a new object.
const foreignHtml = { __html: '' };

/**
 * Before React has loaded, boot/early.ts shows the home page's first slide in place of the loader. Only
 * the prerendered page is marked for it: the slide's picture may arrive when another page is open.
 */
const loader = (
  <>
    <div
      className={styles.early}
      data-early-slide={import.meta.env.SSR || undefined}
      suppressHydrationWarning
      // biome-ignore lint/security/noDangerouslySetInnerHtml: makes React ignore the content
      dangerouslySetInnerHTML={foreignHtml}
    />
    <PreLoader padding={48} />
  </>
);

/** Loads and shows a page's slides, reserving their space to avoid a layout shift. */
export function PanelSlideshow({
  controller,
  height,
  captions = true,
  overlap = 0,
}: PanelSlideshowProps) {
  const { carouselSlider } = useDesign();
  return (
    <div
      className={styles.place}
      style={{ '--slide-height': `${height}px`, '--overlap': `${overlap}px` } as CSSProperties}
      data-lifted={carouselSlider.elevation > 0 || undefined}
    >
      <StateStatusBuilder controller={controller} loader={loader}>
        {({ data }) =>
          data && (
            <KivSlideshow slides={captions ? data : data.map(withoutCaption)} height={height} />
          )
        }
      </StateStatusBuilder>
    </div>
  );
}
