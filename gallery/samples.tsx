/*
 * Supplies the sample pictures, texts, layouts and the overlay button that the gallery's shelves
 * share. `photo` draws a picture as a data URL and `picture` wraps it in an image component.
 */
import type { ReactNode } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';

const skies = [
  ['#0b486b', '#f56217'],
  ['#134e5e', '#71b280'],
  ['#614385', '#516395'],
  ['#c31432', '#240b36'],
  ['#1f4037', '#99f2c8'],
];

/** Returns a generated landscape as a data URL, so that the gallery needs no panel. */
export function photo(number: number): string {
  // The remainder reuses the five skies: 7 gives index 2. A negative number would find no pair and
  // throw.
  const [top, bottom] = skies[number % skies.length] as [string, string];
  // The sun moves 40 units to the right per number, so photo(3) has it at 180 of 320.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240">
    <linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <path fill="url(#s)" d="M0 0h320v240H0z"/><circle cx="${60 + number * 40}" cy="80" r="26" fill="#fff8" />
    <path fill="#0006" d="M0 190 90 110l70 60 60-44 100 74v40H0z"/></svg>`;
  // Without the encoding, the "#" of the first colour would start a URL fragment and cut the
  // picture off.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

export const picture = (number: number) => <KivImageNetwork src={photo(number)} />;

export const long =
  'عنوانی که از بس بلند است در یک خط نمی‌گنجد و باید جایی کوتاه شود تا کارت به هم نریزد';
export const excerpt = 'چند جمله از آغاز مطلب، تا خواننده بداند که با چه چیزی روبه‌رو خواهد شد.';

/**
 * The cards arrive as an array, so React expects a key on each one.
 */
export const list = (...cards: ReactNode[]) => (
  <div style={{ display: 'grid', gap: 8, paddingInline: 12 }}>{cards}</div>
);
export const grid = (...cards: ReactNode[]) => (
  <div style={{ display: 'grid', gap: 8, paddingInline: 12, gridTemplateColumns: '1fr 1fr' }}>
    {cards}
  </div>
);

/** A button that opens an overlay and logs its result to the console. */
export function Opener({ open }: { open: (design: Design) => unknown }) {
  // A hook may only run while rendering, so the design is read here and kept for the tap.
  const design = useDesign();
  return (
    <div style={{ paddingInline: 12 }}>
      <KivButton onTap={async () => console.info(await open(design))}>نمایش</KivButton>
    </div>
  );
}
