import * as v from 'valibot';
import { ApiBlocStateController } from '../state/stateController';
import { type PanelModule, panelUrl } from './panelUrl';

const text = v.nullish(v.string(), '');

/** What the panel's editors put on top of a module's pages. "link" is a route. */
const Slide = v.object({
  image: text,
  link: text,
  title: text,
  subtitle: text,
  button_text: text,
});

/** A reply that doesn't say "true" is an error, whatever else it holds. */
const Slideshow = v.object({ status: v.literal(true), data: v.nullish(v.array(Slide), []) });

export type PanelSlide = v.InferOutput<typeof Slide>;

export function slideshowState(module: PanelModule, endpoint = 'onlineSlideshow') {
  const apiSetuper = { url: panelUrl(module, endpoint), schema: Slideshow };
  return new ApiBlocStateController({ apiSetuper, request: () => null });
}
