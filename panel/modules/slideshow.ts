import * as v from 'valibot';
import { type Endpoint, posted } from '../endpoint.ts';

export interface Slide {
  image: string;
  link: string;
  title: string;
  subtitle: string;
  button_text: string;
}

/** A slideshow request's body must be JSON null. */
export const slideshow = (slidesOf: (moduleId: string) => Slide[]): Endpoint =>
  posted(v.null(), (_, moduleId) => ({ status: true, data: slidesOf(moduleId) }));
