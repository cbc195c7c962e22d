/*
 * Offers one endpoint, a slideshow of three pictures without texts or links, built once when the
 * module loads.
 */
import type { Endpoints } from '../endpoint.ts';
import { slideshow } from './slideshow.ts';

const slides = [8, 15, 9].map((picture) => ({
  image: `/media/wide-${picture}.webp`,
  link: 'none',
  title: '',
  subtitle: '',
  button_text: '',
}));

export const aboutEndpoints = (): Endpoints => ({ onlineSlideshow: slideshow(() => slides) });
