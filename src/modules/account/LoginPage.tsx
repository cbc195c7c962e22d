import { KivButton } from '@/components/button/KivButton';
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { Form, useSending } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { showSnackBar } from '@/components/status/showSnackBar';
import { Parent } from '@/skeletons/Parent';
import styles from './account.module.css';
import { login } from './login';

const fields: FormFieldModel<'username' | 'password'>[] = [
  {
    id: 'username',
    label: 'نام کاربری',
    kind: 'username',
    required: true,
    minLength: 3,
    errorText: 'نام کاربری نمیتواند از 3 کاراکتر کمتر باشد',
  },
  {
    id: 'password',
    label: 'پسورد',
    kind: 'password',
    required: true,
    minLength: 6,
    errorText: 'گذرواژه نمیتواند از 6 کاراکتر کمتر باشد',
  },
];

/** `onLogin` follows once the user is signed in. */
export function LoginPage({ onLogin }: { onLogin?: () => void }) {
  const submit = async ({ username, password }: Record<'username' | 'password', string>) => {
    const { succeeded, message } = await login(username, password);
    showSnackBar(message ?? 'خطا! لطفا دوباره تلاش کنید');
    if (succeeded) onLogin?.();
  };
  return (
    <Parent skeleton="default_LoginRegister_structure1" title="حساب کاربری">
      <div className={styles.body}>
        <KivCard>
          <div className={styles.heading}>
            <KivText look="title">ورود به حساب کاربری</KivText>
          </div>
          <Form fields={fields} onSubmit={submit}>
            <LoginButton />
          </Form>
        </KivCard>
      </div>
    </Parent>
  );
}

function LoginButton() {
  const sending = useSending();
  return (
    <KivButton type="submit" wide busy={sending}>
      {sending ? 'در حال ارسال اطلاعات...' : 'ورود'}
    </KivButton>
  );
}
