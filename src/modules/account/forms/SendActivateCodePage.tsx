/*
 * Requests another activation code for the username typed here. A success stores that username in
 * place of the one registered before, so the activation page then activates this account.
 */
import { useLink } from '@/core/router/useLink';
import { AccountPage } from '../AccountPage';
import { AccountForm } from './AccountForm';
import { sendActivateCode } from './actions';
import { username } from './fields';

export default function SendActivateCodePage() {
  const link = useLink();
  return (
    <AccountPage>
      <AccountForm
        heading="جهت ارسال مجدد کد فعالسازی اکانتی که با آن ثبت نام کرده اید را وارد کنید"
        explains
        fields={[username]}
        button="ارسال کد فعالسازی"
        onSubmit={sendActivateCode}
        next={() => link('this/main')}
      />
    </AccountPage>
  );
}
