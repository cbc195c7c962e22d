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

/** `data` is unset if the reply has no list, which is not the same as an empty one. */
const SlideShowResModel = v.object({
  status: v.nullish(v.boolean()),
  data: v.nullish(list(NetworkSlideShowResModel)),
});
type SlideShowResModel = v.InferOutput<typeof SlideShowResModel>;

const AcceptedSlides = v.object({ ...SlideShowResModel.entries, status: v.literal(true) });

interface SlideshowOptions extends Pick<ApiManSetuper<unknown>, 'plainText'> {
  endpoint?: string;
  /** Accepts the slides whatever the reply's "status" is. Otherwise it must be true. */
  anyStatus?: boolean;
}

export type SlideshowState = ApiBlocStateController<SlideShowResModel>;

export function slideshowState(
  module: PanelModule,
  { endpoint = 'onlineSlideshow', anyStatus = false, plainText }: SlideshowOptions = {},
): SlideshowState {
  const schema: v.GenericSchema<unknown, SlideShowResModel> = anyStatus
    ? SlideShowResModel
    : AcceptedSlides;
  const apiSetuper = { url: panelUrl(module, endpoint), plainText, schema };
  // An empty list is data: a page without slides is complete.
  const hasData = ({ data }: SlideShowResModel) => Boolean(data);
  return new ApiBlocStateController({ apiSetuper, request: () => null, hasData });
}
