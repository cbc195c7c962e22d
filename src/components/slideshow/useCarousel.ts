import EmblaCarousel, { type EmblaCarouselType } from 'embla-carousel';
import Autoplay from 'embla-carousel-autoplay';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useLater } from '../page/Later';

export interface Carousel {
  viewport: RefObject<HTMLDivElement | null>;
  /** False in the first frame, when only the first slide needs to be rendered. */
  isReady: boolean;
  /** The current slide. */
  index: number;
  nextPage: () => void;
}

interface CarouselOptions {
  /** Advances automatically. */
  autoPlay?: boolean;
  /** The first slide follows the last. */
  loop?: boolean;
}

/** The state and controls of a `CarouselSlider`. */
export function useCarousel({ autoPlay = false, loop = autoPlay }: CarouselOptions = {}): Carousel {
  const viewport = useRef<HTMLDivElement>(null);
  const embla = useRef<EmblaCarouselType>(undefined);
  const [index, setIndex] = useState(0);
  const currentIndex = useEffectEvent(() => index);
  const isReady = useLater();
  useLayoutEffect(() => {
    if (!isReady) return;
    // Resume at the current slide when a covered page is shown again.
    const carousel = startCarousel(viewport.current, { autoPlay, loop }, currentIndex());
    const follow = () => setIndex(carousel?.selectedScrollSnap() ?? 0);
    carousel?.on('select', follow).on('reInit', follow);
    embla.current = carousel;
    return () => carousel?.destroy();
  }, [autoPlay, loop, isReady]);
  return { viewport, isReady, index, nextPage: () => embla.current?.scrollNext() };
}

function startCarousel(
  viewport: HTMLElement | null,
  { autoPlay, loop }: CarouselOptions,
  startIndex: number,
) {
  if (!viewport) return undefined;
  const options = { direction: 'rtl', loop, duration: 30, startIndex } as const;
  return EmblaCarousel(viewport, options, autoPlay ? [Autoplay(autoplayOptions)] : []);
}

const autoplayOptions = {
  delay: 4000,
  stopOnInteraction: false,
  breakpoints: { '(prefers-reduced-motion: reduce)': { active: false } },
};
