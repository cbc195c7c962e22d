import { Suspense } from 'react';
import { lazyView } from '@/core/page/lazyView';

const NamedGlyph = lazyView(() => import('./NamedGlyph'));

interface KivNamedIconProps {
  /** The panel's name for it, e.g. "fa_shopping_bag". An unknown name leaves a blank. */
  name: string;
  size: number;
}

/** An icon named by the panel. For icons known at build time, use `KivIcon`. */
export function KivNamedIcon({ name, size }: KivNamedIconProps) {
  const place = { display: 'block', inlineSize: size, blockSize: size };
  return (
    <span style={place} aria-hidden="true">
      <Suspense>
        <NamedGlyph name={name} size={size} />
      </Suspense>
    </span>
  );
}
