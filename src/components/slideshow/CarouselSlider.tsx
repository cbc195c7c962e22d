import { Children, type ReactNode } from 'react';
import styles from './CarouselSlider.module.css';
import type { Carousel } from './useCarousel';

interface CarouselSliderProps {
  carousel: Carousel;
  /** The slides are narrower, so that their neighbours show at the sides. */
  peek?: boolean;
  /** One slide each. */
  children: ReactNode[];
}

/** Slides that the finger turns, from right to left. */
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
