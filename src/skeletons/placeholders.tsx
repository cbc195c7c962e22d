import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { Parent } from './Parent';
import { theme_13 } from './themes/theme_13';
import { theme_14 } from './themes/theme_14';

/** Shown while a page's code is loading. */
export function WaitingPage() {
  return (
    <Parent skeleton={theme_13}>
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
