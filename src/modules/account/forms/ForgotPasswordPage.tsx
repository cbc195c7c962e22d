/*
 * Starts a password reset by username. A success stores that username, which the next page,
 * `this/change_password`, relies on because it asks only for the code and the password.
 */
import { useLink } from '@/core/router/useLink';
import { AccountPage } from '../AccountPage';
import { AccountForm } from './AccountForm';
import { forgotPassword } from './actions';
import { username } from './fields';

export default function ForgotPasswordPage() {
  const link = useLink();
  return (
    <AccountPage>
      <AccountForm
        heading="جهت تغییر رمز عبور نام کاربری خود را وارد کنید"
        explains
        fields={[username]}
        button="فراموشی رمز عبور"
        onSubmit={forgotPassword}
        next={() => link('this/change_password')}
      />
    </AccountPage>
  );
}
