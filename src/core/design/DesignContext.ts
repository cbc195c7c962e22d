import { createContext, use } from 'react';
import { readable } from './contrast';
import type { Color, Design } from './design';
import { cssColor } from './designStyle';
import { surfaceOf } from './surface';

/** The design of the enclosing page. */
export const DesignContext = createContext<Design | undefined>(undefined);

export function useDesign(): Design {
  const design = use(DesignContext);
  if (!design) throw new Error('useDesign was called outside a page.');
  return design;
}

/** Returns a readable CSS colour for text in a colour that isn't a text colour of its group. */
export const useTextColor = (color: Color): string =>
  cssColor(readable(color, surfaceOf(useDesign())));
