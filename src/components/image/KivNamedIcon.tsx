import { Suspense } from 'react';
import { lazyView } from '@/core/page/lazyView';

const NamedGlyph = lazyView(() => import('./NamedGlyph'));

interface KivNamedIconProps {
  /** As the panel has it: "fa_shopping_bag". An unknown one leaves its place empty. */
  name: string;
  size: number;
}

/** An icon that the panel chose. Those that the app chooses are a `KivIcon`. */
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
