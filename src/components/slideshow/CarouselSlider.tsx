import { Children, type ReactNode } from 'react';
import styles from './CarouselSlider.module.css';
import type { Carousel } from './useCarousel';

interface CarouselSliderProps {
  carousel: Carousel;
  /** Narrows the slides so that their neighbours show at the sides. */
  peek?: boolean;
  /** One element per slide. */
  children: ReactNode[];
}

/** A swipeable right-to-left row of slides. */
export function CarouselSlider({ carousel, peek = false, children }: CarouselSliderProps) {
  return (
    <div ref={carousel.viewport} className={styles.viewport} data-peek={peek || undefined}>
      <div className={styles.track}>
        {Children.map(children, (slide, index) => (
          <div className={styles.slide} data-current={index === carousel.index || undefined}>
            {slide}
          </div>
        ))}
      </div>
    </div>
  );
}
