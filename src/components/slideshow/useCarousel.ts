import type { EmblaCarouselType } from 'embla-carousel';
import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { idleTurn } from '@/core/page/idle';
import { prefetchable } from '@/core/page/prefetch';

export interface Carousel {
  viewport: RefObject<HTMLDivElement | null>;
  /** False until the library has loaded. Until then only the first slide needs to be rendered. */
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
  /** Holds back the library's download, e.g. while the first picture is loading. */
  wait?: boolean;
  /** There is nothing to move yet, so the library isn't started. */
  still?: boolean;
}

type Library = typeof import('./startCarousel');

let cachedLibrary: Library | undefined;

const loadLibrary = prefetchable(async () => {
  cachedLibrary = await import('./startCarousel');
  return cachedLibrary;
});

/** Returns the library once the page is idle: starting a carousel forces a layout. */
function useLibrary(wait: boolean, still: boolean): Library | undefined {
  const [library, setLibrary] = useState<Library>();
  useEffect(() => {
    if (library || still || (wait && !cachedLibrary)) return;
    idleTurn()
      .then(loadLibrary)
      .then(setLibrary, (error) => console.error('The carousel did not load:', error));
  }, [library, wait, still]);
  return library;
}

/** The state and controls of a `CarouselSlider`. */
export function useCarousel(options: CarouselOptions = {}): Carousel {
  const { autoPlay = false, loop = autoPlay, wait = false, still = false } = options;
  const viewport = useRef<HTMLDivElement>(null);
  const embla = useRef<EmblaCarouselType>(undefined);
  const [index, setIndex] = useState(0);
  const currentIndex = useEffectEvent(() => index);
  const library = useLibrary(wait, still);
  useLayoutEffect(() => {
    if (!library || !viewport.current) return;
    // Resume at the current slide when a covered page is shown again.
    const startIndex = currentIndex();
    const carousel = library.startCarousel(viewport.current, { autoPlay, loop, startIndex });
    const follow = () => setIndex(carousel.selectedScrollSnap());
    carousel.on('select', follow).on('reInit', follow);
    // A refresh may have removed the slide that was current.
    follow();
    embla.current = carousel;
    return () => carousel.destroy();
  }, [autoPlay, loop, library]);
  const nextPage = () => (embla.current ? embla.current.scrollNext() : setIndex(index + 1));
  return { viewport, isReady: Boolean(library), index, nextPage };
}
