import { blend } from './contrast';
import type { Color, Design } from './design';

const cache = new WeakMap<Design, Map<Color, Design>>();

/**
 * Returns the design for content on a surface of the given colour: every group gets it as its
 * `surfaceColor`, against which `designStyle` keeps the text readable. A translucent colour is
 * blended with the design's current surface.
 */
export function onSurface(design: Design, color: Color): Design {
  const known = cache.get(design) ?? new Map<Color, Design>();
  const result = known.get(color) ?? withSurface(design, blend(color, surfaceOf(design)));
  cache.set(design, known.set(color, result));
  return result;
}

export const surfaceOf = (design: Design): Color => design.main.surfaceColor ?? 0xffffffff;

function withSurface(design: Design, surfaceColor: Color): Design {
  // Slide captions are on pictures, not on the surface.
  const { loader, carouselSlider, ...groups } = design;
  const entries = Object.entries(groups).map(([name, group]) => [name, { ...group, surfaceColor }]);
  return { ...design, ...Object.fromEntries(entries) };
}
