import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import type { Color } from '@/core/design/design';
import { Parent } from './Parent';
import { defineSkeleton } from './skeleton';
import { theme_14 } from './themes/theme_14';

/** Shown while a page's code is loading. `ground` is that page's background colour. */
export function WaitingPage({ ground }: { ground: Color }) {
  const frame = { backgroundColor: ground, barColor: ground, barElevation: 0 };
  return (
    <Parent skeleton={defineSkeleton({ frame })}>
      <PreLoader padding={48} />
    </Parent>
  );
}

/** Shown when a page fails to load or render. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  return (
    <Parent skeleton={theme_14}>
      <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={onRetry} />
    </Parent>
  );
}
