/*
 * Tells the user that a page is closed to them and lets them ask the panel again. Nothing here
 * navigates: `VipGuard` reads the role from the user state and puts its children in place of this
 * page once the role matches.
 */
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { usePending } from '@/core/page/usePending';
import { checkUserAccessDate } from '@/core/session/sessionCheck';
import { PageCenter } from '@/features/page/PageStatus';
import { AccountPage } from './AccountPage';

const message =
  'امکان دسترسی به این صفحه برای شما وجود ندارد! در صورت نیاز می توانید ثبت نام کنید یا اکانت خود را ارتقا دهید';

/** Shown instead of a page that the user's role can't access. Its retry refetches the role. */
export default function BlockPage() {
  // While `asking` is set, the loader takes the place of the button, so a second tap can't start
  // another check.
  const [asking, ask] = usePending();
  return (
    <AccountPage>
      <PageCenter>
        {asking ? (
          <PreLoader />
        ) : (
          <KivErrorWithImage message={message} onRetry={() => ask(checkUserAccessDate)} />
        )}
      </PageCenter>
    </AccountPage>
  );
}
