import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import type { Color } from '@/core/design/design';
import { Parent, type ParentProps } from './Parent';
import { defineSkeleton } from './skeleton';

interface PlaceholderProps {
  /** The background colour of the page that is missing. */
  ground: Color;
}

/** Shown while a page's code is loading. */
export const WaitingPage = ({ ground }: PlaceholderProps) => (
  <Placeholder ground={ground} actions={null}>
    <PreLoader padding={48} />
  </Placeholder>
);

/** Shown when a page fails to load or render. */
export const FailedPage = ({ ground, onRetry }: PlaceholderProps & { onRetry: () => void }) => (
  <Placeholder ground={ground}>
    <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={onRetry} />
  </Placeholder>
);

function Placeholder({ ground, ...page }: PlaceholderProps & Omit<ParentProps, 'skeleton'>) {
  const frame = { backgroundColor: ground, barColor: ground, barElevation: 0 };
  // A grey that is readable on white and on black.
  const design = { errorIndicator: { messageColor: 0xff808080 } };
  return <Parent skeleton={defineSkeleton({ design, frame })} {...page} />;
}
