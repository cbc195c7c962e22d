import * as v from 'valibot';
import { ApiBlocStateController } from '../state/stateController';
import type { ApiManSetuper } from './apiMan';
import { list, text } from './fields';
import { type PanelModule, panelUrl } from './panelUrl';

/** A slide at the top of a module's pages. "link" is a route. */
const NetworkSlideShowResModel = v.object({
  image: text,
  link: text,
  title: text,
  subtitle: text,
  button_text: text,
});
export type NetworkSlideShowResModel = v.InferOutput<typeof NetworkSlideShowResModel>;

const Slides = v.object({ data: list(NetworkSlideShowResModel) });
type Slides = v.InferOutput<typeof Slides>;

const SlideShowResModel = v.object({ status: v.literal(true), ...Slides.entries });

interface SlideshowOptions extends Pick<ApiManSetuper<unknown>, 'plainText'> {
  endpoint?: string;
  /** Accepts the slides whatever the reply's "status" is. Otherwise it must be true. */
  anyStatus?: boolean;
}

export type SlideshowState = ApiBlocStateController<Slides>;

export function slideshowState(
  module: PanelModule,
  { endpoint = 'onlineSlideshow', anyStatus = false, plainText }: SlideshowOptions = {},
): SlideshowState {
  const schema: v.GenericSchema<unknown, Slides> = anyStatus ? Slides : SlideShowResModel;
  const apiSetuper = { url: panelUrl(module, endpoint), plainText, schema };
  // A page without slides is complete.
  return new ApiBlocStateController({ apiSetuper, request: () => null, hasData: () => true });
}
