/**
 * Requests the home page's slides while the start script is still loading, and shows the first one.
 */
import type { NetworkSlideShowResModel } from '@/core/api/panelSlideshow';
import { fillSlide } from './fillSlide';
import { startsAtHome } from './startsAtHome';

/** Set by the build. It contains the token, which is why this script is not inline. */
declare const HOME_SLIDES_URL: string;
/** Set by the build: the markup of a slideshow whose texts are the names of the slide's fields. */
declare const SLIDE_MARKUP: string;

async function requestSlides(url: string): Promise<void> {
  const headers = { 'Content-Type': 'application/json' };
  const reply = fetch(url, { method: 'POST', body: 'null', headers });
  window.earlyReply = { url, reply };
  const { data: slides }: { data: NetworkSlideShowResModel[] } = await (await reply).clone().json();
  if (!slides[0]) return;
  const picture = new Image();
  picture.src = slides[0].image;
  await picture.decode();
  // Gone if React has rendered the slides in the meantime.
  document.querySelector('[data-early-slide]')?.append(fillSlide(SLIDE_MARKUP, slides));
}

// The home page reads the same reply and reports its failure.
if (startsAtHome()) requestSlides(HOME_SLIDES_URL).catch(() => {});
