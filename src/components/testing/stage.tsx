import '../global.css';
import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach } from 'vitest';
import { DesignContext } from '@/core/design/DesignContext';
import { onSurface } from '@/core/design/surface';
import { defaultDesign } from '@/skeletons/defaultDesign';

export const plainDesign = onSurface(defaultDesign, 0xffffffff);

let root: Root | undefined;

afterEach(() => {
  root?.unmount();
  root = undefined;
});

/** Renders a view with the default design. A second call re-renders the same root. */
export function show(view: ReactNode): void {
  document.documentElement.dir = 'rtl';
  root ??= createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<DesignContext value={plainDesign}>{view}</DesignContext>);
}

/** Loads a module's pages. On a busy machine, that takes longer than an assertion waits. */
export const loadPages = (pages: Record<string, { view: () => Promise<unknown> }>) =>
  Promise.all(Object.values(pages).map(({ view }) => view()));
