import type { ReactNode } from 'react';

/** What a `*.gallery.tsx` file shows: the variants of some related parts, each with its name. */
export interface Shelf {
  name: string;
  parts: Record<string, ReactNode>;
}
