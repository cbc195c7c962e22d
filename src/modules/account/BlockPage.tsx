import { useTransition } from 'react';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { checkUserAccessDate } from '@/core/session/sessionCheck';
import { AccountPage } from './AccountPage';
import styles from './account.module.css';

const message =
  'امکان دسترسی به این صفحه برای شما وجود ندارد! در صورت نیاز می توانید ثبت نام کنید یا اکانت خود را ارتقا دهید';

/** Shown instead of a page that the user's role can't access. Its retry refetches the role. */
export default function BlockPage() {
  const [asking, ask] = useTransition();
  return (
    <AccountPage>
      <div className={styles.centred}>
        {asking ? (
          <PreLoader />
        ) : (
          <KivErrorWithImage message={message} onRetry={() => ask(checkUserAccessDate)} />
        )}
      </div>
    </AccountPage>
  );
}
