import EmblaCarousel from 'embla-carousel';
import Autoplay from 'embla-carousel-autoplay';

interface StartOptions {
  autoPlay: boolean;
  loop: boolean;
  startIndex: number;
}

const autoplayOptions = {
  delay: 4000,
  stopOnInteraction: false,
  breakpoints: { '(prefers-reduced-motion: reduce)': { active: false } },
};

/** In its own file, so that the library stays out of the start script. */
export function startCarousel(viewport: HTMLElement, { autoPlay, ...options }: StartOptions) {
  const plugins = autoPlay ? [Autoplay(autoplayOptions)] : [];
  return EmblaCarousel(viewport, { direction: 'rtl', duration: 30, ...options }, plugins);
}
