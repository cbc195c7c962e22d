/*
 * Collects the name, username, password and profile questions in one form. A success also stores
 * the username on the device, so that the activation page can ask for the code alone. Since the
 * form is long, invalid input is reported in a snack bar too.
 */
import { useLink } from '@/core/router/useLink';
import { questions } from '@/features/profile/questions';
import { AccountPage } from '../AccountPage';
import { AccountForm, reportInvalidForm } from './AccountForm';
import { register } from './actions';
import { fullname, newPassword, username } from './fields';

/** Creates an account and leads to the login: registering signs nobody in. */
export default function RegisterPage() {
  const link = useLink();
  return (
    <AccountPage>
      <AccountForm
        heading="ثبت نام"
        fields={[fullname, username, newPassword, ...questions]}
        button="ثبت نام"
        onSubmit={register}
        onInvalid={reportInvalidForm}
        next={() => link('this/main')}
      />
    </AccountPage>
  );
}
