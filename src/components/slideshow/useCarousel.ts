import EmblaCarousel, { type EmblaCarouselType } from 'embla-carousel';
import Autoplay from 'embla-carousel-autoplay';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useLater } from '../page/Later';

export interface Carousel {
  viewport: RefObject<HTMLDivElement | null>;
  /** Until then only the first slide is in sight, and needed. */
  isReady: boolean;
  /** The slide in the middle. */
  index: number;
  nextPage: () => void;
}

interface CarouselOptions {
  /** Slides turn by themselves and begin again after the last one. */
  autoPlay?: boolean;
}

/** The moves of a `CarouselSlider`, and where it stands. */
export function useCarousel({ autoPlay = false }: CarouselOptions = {}): Carousel {
  const viewport = useRef<HTMLDivElement>(null);
  const embla = useRef<EmblaCarouselType>(undefined);
  const [index, setIndex] = useState(0);
  const place = useEffectEvent(() => index);
  const isReady = useLater();
  useLayoutEffect(() => {
    if (!isReady) return;
    // A page that was covered and is shown again goes on from the slide that it had.
    const carousel = startCarousel(viewport.current, autoPlay, place());
    const follow = () => setIndex(carousel?.selectedScrollSnap() ?? 0);
    carousel?.on('select', follow).on('reInit', follow);
    embla.current = carousel;
    return () => carousel?.destroy();
  }, [autoPlay, isReady]);
  return { viewport, isReady, index, nextPage: () => embla.current?.scrollNext() };
}

function startCarousel(viewport: HTMLElement | null, autoPlay: boolean, startIndex: number) {
  if (!viewport) return undefined;
  const options = { direction: 'rtl', loop: autoPlay, duration: 30, startIndex } as const;
  return EmblaCarousel(viewport, options, autoPlay ? [Autoplay(turning)] : []);
}

const turning = {
  delay: 4000,
  stopOnInteraction: false,
  breakpoints: { '(prefers-reduced-motion: reduce)': { active: false } },
};
