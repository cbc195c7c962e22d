import { createContext, use } from 'react';
import type { Design } from './design';

/** The design of the enclosing page. */
export const DesignContext = createContext<Design | undefined>(undefined);

export function useDesign(): Design {
  const design = use(DesignContext);
  if (!design) throw new Error('useDesign was called outside a page.');
  return design;
}
