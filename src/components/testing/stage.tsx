import '../global.css';
import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach } from 'vitest';
import { DesignContext } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';

const box = {
  elevation: 0,
  borderRadius: 4,
  textFontSize: 14,
  textColor: 0xff595959,
  backgroundColor: 0xffffffff,
};

/** A look for tests: only what the views under test read. */
export const plainDesign = {
  alignment: { textAlign: 'start' },
  button: box,
  popup: box,
  carouselSlider: box,
} as unknown as Design;

let root: Root | undefined;

afterEach(() => {
  root?.unmount();
  root = undefined;
});

/** Draws a view as it stands in a page; a second call draws it anew. */
export function show(view: ReactNode): void {
  document.documentElement.dir = 'rtl';
  root ??= createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<DesignContext value={plainDesign}>{view}</DesignContext>);
}
