import { type CSSProperties, useState } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignCarouselSliderOptions } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import { InkWrapper } from '../card/InkWrapper';
import { KivImageNetwork } from '../image/KivImage';
import { CarouselIndicator } from './CarouselIndicator';
import { CarouselSlider } from './CarouselSlider';
import styles from './KivSlideshow.module.css';
import { useCarousel } from './useCarousel';

/** A slide as the panel sends it (`BasicInputCarouselModel`). */
export interface CarouselSlide {
  image: string;
  /** A picture to show until the slide's own has come. */
  meanwhile?: string;
  /** The route that a tap follows. */
  link?: string;
  title?: string;
  subtitle?: string;
  button_text?: string;
}

interface KivSlideshowProps {
  slides: CarouselSlide[];
  /** Of a picture. */
  height: number;
  /** The page's own look, unless told otherwise. */
  options?: DesignCarouselSliderOptions;
  /** Narrower slides, with their neighbours in sight. */
  peek?: boolean;
  dots?: boolean;
  /** What a tap does instead of following the slide's link. */
  onTap?: (index: number) => void;
}

/** Pictures that turn by themselves, each with what it says and where it leads. */
export function KivSlideshow(props: KivSlideshowProps) {
  const { slides, height, peek, dots = !peek && slides.length > 1, onTap } = props;
  const design = useDesign();
  const link = useLink();
  const carousel = useCarousel({ autoPlay: slides.length > 1 });
  const { options = design.carouselSlider } = props;
  const look = { ...designStyle(options), '--slide-height': `${height}px` } as CSSProperties;
  // The first picture has the line to itself; then come those that a turn would show.
  const [settled, settle] = useState(false);
  const isNear = (index: number) =>
    index === 0 || (settled && turnsBetween(index, carousel.index, slides.length) < 2);
  const drawn = carousel.isReady ? slides : slides.slice(0, 1);
  const follow = (index: number) => link(slides[index]?.link ?? 'none');
  if (slides.length === 0) return null;
  return (
    <section
      className={styles.slideshow}
      style={look}
      data-lifted={options.elevation > 0 || undefined}
      data-dots={dots || undefined}
      onLoadCapture={() => settle(true)}
    >
      <CarouselSlider carousel={carousel} peek={peek}>
        {[...drawn.entries()].map(([index, slide]) => (
          <Slide
            key={index}
            slide={slide}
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

function turnsBetween(slide: number, other: number, count: number): number {
  const turns = Math.abs(slide - other);
  return Math.min(turns, count - turns);
}

interface SlideProps {
  slide: CarouselSlide;
  near: boolean;
  onTap: () => void;
}

function Slide({ slide, near, onTap }: SlideProps) {
  const { button } = useDesign();
  const { title, subtitle, button_text: label } = slide;
  const speaks = Boolean(title || subtitle || label);
  return (
    <InkWrapper className={styles.slide} onTap={onTap}>
      <KivImageNetwork
        src={slide.image}
        alt={speaks ? '' : 'اسلاید'}
        meanwhile={slide.meanwhile}
        // A page that is only expected spends no data on a picture that has a stand-in.
        eager={near && !slide.meanwhile}
      />
      {speaks && (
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
