/*
 * Shows the login form and reports the outcome. The form hands the field values to `submit`, which
 * sends them through `login`, shows the reply in a snack bar and, on success, calls `onLogin`.
 * Where the user goes next is up to the caller.
 */
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { Form } from '@/components/form/Form';
import type { FormFieldModel } from '@/components/form/formFieldModel';
import { SubmitButton } from '@/components/form/SubmitButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { Parent } from '@/skeletons/Parent';
import styles from './account.module.css';
import { login } from './login';
import { default_LoginRegister_structure1 } from './skeletons';

/**
 * The names are the keys under which `submit` receives the values. The union type ties the two
 * together, so renaming a field in one place only doesn't compile.
 */
const fields: FormFieldModel<'username' | 'password'>[] = [
  { name: 'username', label: 'نام کاربری', fieldType: 'username', fillType: true },
  { name: 'password', label: 'پسورد', fieldType: 'password', fillType: true },
];

/** `onLogin` follows once the user is signed in. */
export function LoginPage({ onLogin }: { onLogin?: () => void }) {
  const submit = async ({ username, password }: Record<'username' | 'password', string>) => {
    const { succeeded, message } = await login(username, password);
    showSnackBar(message ?? 'خطا! لطفا دوباره تلاش کنید');
    // After a refusal the page stays as it is, so the user can correct the entries and submit
    // again.
    if (succeeded) onLogin?.();
  };
  return (
    <Parent skeleton={default_LoginRegister_structure1} title="حساب کاربری">
      <div className={styles.body}>
        <KivCard>
          <div className={styles.heading}>
            <KivText look="title">ورود به حساب کاربری</KivText>
          </div>
          <Form fields={fields} onSubmit={submit}>
            <SubmitButton>ورود</SubmitButton>
          </Form>
        </KivCard>
      </div>
    </Parent>
  );
}
