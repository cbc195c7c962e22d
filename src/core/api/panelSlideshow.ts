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

const SlideList = v.pipe(
  v.array(v.nullable(Slide)),
  v.transform((slides) => slides.filter((slide) => slide !== null)),
);

const Slides = v.object({ data: v.nullish(SlideList, []) });

/** A reply that doesn't say "true" is an error, whatever else it holds. */
const Slideshow = v.object({ status: v.literal(true), ...Slides.entries });

export type PanelSlide = v.InferOutput<typeof Slide>;

export function slideshowState(module: PanelModule, endpoint = 'onlineSlideshow') {
  // Menus and the about page show what came, whatever the reply says of itself.
  const schema: v.GenericSchema<unknown, v.InferOutput<typeof Slides>> = [
    'Menu',
    'AboutUs',
  ].includes(module.type)
    ? Slides
    : Slideshow;
  const apiSetuper = { url: panelUrl(module, endpoint), schema };
  return new ApiBlocStateController({ apiSetuper, request: () => null });
}
