import type { Endpoints } from '../endpoint.ts';
import { slideshow } from './slideshow.ts';

export const menuEndpoints = (): Endpoints => ({ onlineSlideshow: slideshow(() => []) });
