import { createContext, use } from 'react';
import type { Design } from './design';

/** The design of the page that a view stands in. */
export const DesignContext = createContext<Design | undefined>(undefined);

export function useDesign(): Design {
  const design = use(DesignContext);
  if (!design) throw new Error('A view was drawn outside of a page: it has no design.');
  return design;
}
