/** Requests the home page's slides and the first picture while the start script is still loading. */
import type { NetworkSlideShowResModel } from '@/core/api/panelSlideshow';
import { startsAtHome } from './startsAtHome';

/** Set by the build. It contains the token, which is why this script is not inline. */
declare const HOME_SLIDES_URL: string;

async function requestSlides(url: string): Promise<void> {
  const headers = { 'Content-Type': 'application/json' };
  const reply = fetch(url, { method: 'POST', body: 'null', headers });
  window.earlyReply = { url, reply };
  const { data: slides }: { data: NetworkSlideShowResModel[] } = await (await reply).clone().json();
  if (slides[0]) new Image().src = slides[0].image;
}

// The home page reads the same reply and reports its failure.
if (startsAtHome()) requestSlides(HOME_SLIDES_URL).catch(() => {});
