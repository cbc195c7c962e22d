import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { Parent } from './Parent';

/** In a page's place while its code is on the way. */
export function WaitingPage() {
  return (
    <Parent skeleton="theme_13">
      <PreLoader padding={48} />
    </Parent>
  );
}

/** In the place of a page that can't be drawn, or whose code can't be loaded. */
export function FailedPage({ onRetry }: { onRetry: () => void }) {
  return (
    <Parent skeleton="theme_14">
      <KivErrorWithImage message="خطا! لطفا دوباره تلاش کنید." onRetry={onRetry} />
    </Parent>
  );
}
