import type { ReactNode } from 'react';

/** The default export of a `*.gallery.tsx` file: related components, as labelled samples. */
export interface Shelf {
  name: string;
  parts: Record<string, ReactNode>;
}
