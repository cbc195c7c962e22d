import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { Parent } from './Parent';
import { theme_13 } from './themes/theme_13';
import { theme_14 } from './themes/theme_14';

/** In a page's place while its code is on the way. */
export function WaitingPage() {
  return (
    <Parent skeleton={theme_13}>
      <PreLoader padding={48} />
    </Parent>
  );
}

/** In the place of a page that can't be drawn, or whose code can't be loaded. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  return (
    <Parent skeleton={theme_14}>
      <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={onRetry} />
    </Parent>
  );
}
