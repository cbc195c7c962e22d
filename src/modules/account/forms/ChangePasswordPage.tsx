/*
 * Sets a new password with the code sent to the user. The username isn't asked for:
 * `changePassword` reads the one stored by the forgotten-password form.
 */
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { useLink } from '@/core/router/useLink';
import { AccountPage } from '../AccountPage';
import { AccountForm } from './AccountForm';
import { changePassword } from './actions';
import { activeCode, newPassword } from './fields';

/**
 * Each spread comes first so that the new `name` and `label` win; distinct names keep the two
 * passwords apart.
 */
const fields: FormFieldModel<'active_code' | 'new_password' | 'new_password_repeat'>[] = [
  { ...activeCode, label: 'کد تغییر کلمه عبور' },
  { ...newPassword, name: 'new_password', label: 'کلمه عبور جدید' },
  {
    ...newPassword,
    name: 'new_password_repeat',
    label: 'تکرار کلمه عبور جدید',
    // The other field validates the length.
    minLength: 0,
    // Compares the exact texts, and undefined means valid. The repeat is checked here only and
    // isn't sent.
    check: (repeat, { new_password }) =>
      repeat === new_password ? undefined : 'کلمه عبور با تکرار آن یکسان نیست',
  },
];

export default function ChangePasswordPage() {
  const link = useLink();
  return (
    <AccountPage>
      <AccountForm
        heading="با استفاده از کد ارسال شده، رمز عبور خود را تغییر دهید"
        explains
        fields={fields}
        button="ویرایش رمز عبور"
        onSubmit={changePassword}
        next={() => link('this/main', { pushReplacement: true })}
      />
    </AccountPage>
  );
}
