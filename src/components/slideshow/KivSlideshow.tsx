import { type CSSProperties, useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignCarouselSliderOptions } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import { farsiNumbers } from '@/core/text/digits';
import { InkWrapper } from '../card/InkWrapper';
import { KivImageNetwork } from '../image/KivImage';
import { CarouselIndicator } from './CarouselIndicator';
import { CarouselSlider } from './CarouselSlider';
import styles from './KivSlideshow.module.css';
import { useCarousel } from './useCarousel';

/** A slide, with the panel's field names. */
export interface BasicInputCarouselModel {
  image: string;
  /** For screen readers, if there is no caption. Defaults to the slide's number. */
  name?: string;
  /** An already cached picture to show until `image` has loaded. */
  preview?: string;
  /** The route to open on tap. */
  link?: string;
  title?: string;
  subtitle?: string;
  button_text?: string;
}

interface KivSlideshowProps {
  slides: BasicInputCarouselModel[];
  /** The height of a slide: pixels, or a CSS length. */
  height: number | string;
  /** Defaults to the page's `carouselSlider` group. */
  options?: DesignCarouselSliderOptions;
  /** Narrows the slides so that their neighbours show at the sides. */
  peek?: boolean;
  dots?: boolean;
  /** On by default. */
  autoPlay?: boolean;
  /** Handles a tap instead of opening the slide's link. */
  onTap?: (index: number) => void;
}

/** An auto-playing slideshow of pictures with optional captions and links. */
export function KivSlideshow(props: KivSlideshowProps) {
  const { slides, height, peek, dots = !peek, onTap } = props;
  const design = useDesign();
  const link = useLink();
  const loop = slides.length > 1;
  // The first picture loads alone; the library and the neighbouring pictures follow.
  const [loadRest, setLoadRest] = useState(!slides[0]?.image);
  const autoPlay = loop && props.autoPlay !== false;
  const carousel = useCarousel({ loop, autoPlay, wait: !loadRest, still: !loop && !peek });
  const { options = design.carouselSlider } = props;
  const slideHeight = typeof height === 'number' ? `${height}px` : height;
  const look = { ...designStyle(options), '--slide-height': slideHeight } as CSSProperties;
  const isNear = (index: number) =>
    index === 0 || (loadRest && loopDistance(index, carousel.index, slides.length) < 2);
  const rendered = carousel.isReady ? slides : slides.slice(0, 1);
  const follow = (index: number) => link(slides[index]?.link ?? 'none');
  if (slides.length === 0) return null;
  return (
    <section
      className={styles.slideshow}
      style={look}
      data-lifted={options.elevation > 0 || undefined}
      data-dots={dots || undefined}
      data-captions={slides.some(hasCaption) || undefined}
      onLoadCapture={() => setLoadRest(true)}
      onErrorCapture={() => setLoadRest(true)}
      onPointerDown={() => setLoadRest(true)}
    >
      <CarouselSlider carousel={carousel} peek={peek}>
        {[...rendered.entries()].map(([index, slide]) => (
          <Slide
            key={index}
            slide={slide}
            name={slide.name || `اسلاید ${farsiNumbers(index + 1)}`}
            near={isNear(index)}
            onTap={() => (onTap ?? follow)(index)}
          />
        ))}
      </CarouselSlider>
      {dots && (
        <div className={styles.dots}>
          <CarouselIndicator count={slides.length} index={carousel.index} />
        </div>
      )}
    </section>
  );
}

function loopDistance(slide: number, other: number, count: number): number {
  const steps = Math.abs(slide - other);
  return Math.min(steps, count - steps);
}

const hasCaption = ({ title, subtitle, button_text }: BasicInputCarouselModel) =>
  Boolean(title || subtitle || button_text);

interface SlideProps {
  slide: BasicInputCarouselModel;
  name: string;
  near: boolean;
  onTap: () => void;
}

function Slide({ slide, name, near, onTap }: SlideProps) {
  const { button } = useDesign();
  const { title, subtitle, button_text: label } = slide;
  return (
    <InkWrapper className={styles.slide} onTap={onTap}>
      <KivImageNetwork
        src={slide.image}
        alt={hasCaption(slide) ? '' : name}
        preview={slide.preview}
        // Lazy when there is a cached stand-in, so that a prerendered page downloads nothing.
        eager={near && !slide.preview}
      />
      {hasCaption(slide) && (
        <span className={styles.caption}>
          <span className={styles.texts}>
            {title && <b>{title}</b>}
            {subtitle && <span>{subtitle}</span>}
          </span>
          {label && <i style={designStyle(button)}>{label}</i>}
        </span>
      )}
    </InkWrapper>
  );
}
