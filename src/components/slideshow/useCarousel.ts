import EmblaCarousel, { type EmblaCarouselType } from 'embla-carousel';
import Autoplay from 'embla-carousel-autoplay';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

export interface Carousel {
  viewport: RefObject<HTMLDivElement | null>;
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
  useLayoutEffect(() => {
    const start = () => {
      const carousel = startCarousel(viewport.current, autoPlay, place());
      const follow = () => setIndex(carousel?.selectedScrollSnap() ?? 0);
      carousel?.on('select', follow).on('reInit', follow);
      embla.current = carousel;
    };
    // To measure the slides takes a slow phone long: the first one is on the screen before that.
    // A page that was covered and is shown again goes on from the slide that it had.
    const timer = place() === 0 ? setTimeout(start) : start();
    return () => {
      clearTimeout(timer ?? undefined);
      embla.current?.destroy();
    };
  }, [autoPlay]);
  return { viewport, index, nextPage: () => embla.current?.scrollNext() };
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
