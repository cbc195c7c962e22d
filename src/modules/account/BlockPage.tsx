import { useTransition } from 'react';
import { PreLoader } from '@/components/loader/PreLoader';
import { KivErrorWithImage } from '@/components/status/KivErrorWithImage';
import { checkUserAccessDate } from '@/core/session/sessionCheck';
import { Parent } from '@/skeletons/Parent';
import { default_LoginRegister_structure1 } from './skeletons';

const message =
  'امکان دسترسی به این صفحه برای شما وجود ندارد! در صورت نیاز می توانید ثبت نام کنید یا اکانت خود را ارتقا دهید';

/** What a signed-in user sees in the place of a page that the role doesn't open. */
export default function BlockPage() {
  const [asking, ask] = useTransition();
  return (
    <Parent skeleton={default_LoginRegister_structure1} title="حساب کاربری">
      {asking ? (
        <PreLoader padding={48} />
      ) : (
        <KivErrorWithImage message={message} onRetry={() => ask(checkUserAccessDate)} />
      )}
    </Parent>
  );
}
