import '@/components/global.css';
import type { ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach } from 'vitest';
import { DesignContext } from '@/core/design/DesignContext';
import { designOf } from '@/skeletons/designs';

const roots: Root[] = [];

afterEach(() => {
  for (const root of roots.splice(0)) root.unmount();
  document.body.replaceChildren();
});

/** Draws a part for a browser test, with the default look, until the test ends. */
export function show(part: ReactNode): void {
  document.documentElement.dir = 'rtl';
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<DesignContext value={designOf('default')}>{part}</DesignContext>);
  roots.push(root);
}
