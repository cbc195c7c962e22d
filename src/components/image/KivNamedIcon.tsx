import { Suspense } from 'react';
import { lazyView } from '@/core/page/lazyView';

/**
 * Waits for the icon font, too. Without it, the browser would look for the glyphs in all fonts of the
 * phone while it renders the page.
 */
const NamedGlyph = lazyView(async () => {
  const view = await import('./NamedGlyph');
  await document.fonts.load('1em FontAwesome47').catch(() => {});
  return view;
});

interface KivNamedIconProps {
  /** The panel's name for it, e.g. "fa_shopping_bag". An unknown name leaves a blank. */
  name: string;
  size: number;
}

/** An icon named by the panel. For icons known at build time, use `KivIcon`. */
export function KivNamedIcon({ name, size }: KivNamedIconProps) {
  // A minimum, because a glyph follows the phone's text size.
  const place = { display: 'block', minInlineSize: size, minBlockSize: size };
  return (
    <span style={place} aria-hidden="true">
      <Suspense>
        <NamedGlyph name={name} size={size} />
      </Suspense>
    </span>
  );
}
