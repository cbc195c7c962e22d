/*
 * Asks for the activation code alone. `activate` takes the username from the device's preferences,
 * where a successful registration or a resent code has put it, and sends an empty one if there is
 * none. The link below the button leads to the page that requests another code.
 */
import { KivButton } from '@/components/button/KivButton';
import { useLink } from '@/core/router/useLink';
import { continueAfterSignIn } from '@/features/signIn/detour';
import { AccountPage } from '../AccountPage';
import { AccountForm } from './AccountForm';
import { activate } from './actions';
import { activeCode } from './fields';

/** Activates the account that was registered on this device, and signs its user in. */
export default function ActivatePage() {
  const link = useLink();
  return (
    <AccountPage>
      <AccountForm
        heading="در صورتی که کد فعال سازی برای شما ارسال نشده از گزینه ارسال کد فعال سازی استفاده کنید"
        explains
        fields={[activeCode]}
        button="فعال سازی اکانت"
        onSubmit={activate}
        next={continueAfterSignIn}
      >
        <KivButton look="link" onTap={() => link('this/send_activate_code')}>
          ارسال کد فعال سازی
        </KivButton>
      </AccountForm>
    </AccountPage>
  );
}
