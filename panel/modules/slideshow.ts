import * as v from 'valibot';
import { type Endpoint, posted } from '../endpoint.ts';

export interface Slide {
  image: string;
  link: string;
  title: string;
  subtitle: string;
  button_text: string;
}

/** Every slideshow is asked for with the JSON text null. */
export const slideshow = (slidesOf: (moduleId: string) => Slide[]): Endpoint =>
  posted(v.null(), (_, moduleId) => ({ status: true, data: slidesOf(moduleId) }));
