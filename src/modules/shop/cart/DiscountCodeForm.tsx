import { KivButton } from '@/components/button/KivButton';
import { Form, useSending } from '@/components/form/Form';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useSubject } from '@/core/state/subject';
import styles from './cart.module.css';
import type { ShopCartState } from './shopCartState';
import { reportFailure } from './useAction';

const codeField = {
  name: 'code',
  label: 'کد تخفیف',
  fieldType: 'text',
  autoComplete: 'off',
  minLength: 6,
  errorText: 'کد تخفیف حداقل شامل 6 کاراکتر می باشد!',
} as const;

export function DiscountCodeForm({ state }: { state: ShopCartState }) {
  const accepted = useSubject(state.discount)?.code;
  const submit = async ({ code }: { code: string }) => {
    const message = code && (await state.checkDiscountCode(code).catch(reportFailure));
    if (message) showSnackBar(message);
  };
  return (
    <div className={styles.code}>
      <Form fields={[{ ...codeField, value: accepted }]} onSubmit={submit}>
        <SubmitCode />
      </Form>
    </div>
  );
}

const SubmitCode = () => (
  <KivButton type="submit" look="link" busy={useSending()}>
    ثبت کد
  </KivButton>
);
