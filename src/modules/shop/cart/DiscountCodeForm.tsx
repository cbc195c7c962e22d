import { useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { Form } from '@/components/form/Form';
import { FormState } from '@/components/form/formState';
import { PreLoader } from '@/components/loader/PreLoader';
import { useDesign } from '@/core/design/DesignContext';
import { useSubject } from '@/core/state/subject';
import styles from './cart.module.css';
import type { ShopCartState } from './shopCartState';

const codeField = {
  name: 'code',
  label: 'کد تخفیف',
  fieldType: 'code',
  minLength: 6,
  errorText: 'کد تخفیف حداقل شامل 6 کاراکتر می باشد!',
} as const;

const green = 0xff4caf50;

/** The field with its button inside. A refused code isn't kept for the next visit. */
export function DiscountCodeForm({ state }: { state: ShopCartState }) {
  const { button } = useDesign();
  const accepted = useSubject(state.discount)?.code;
  const [form] = useState(() => new FormState(codeField.label));
  const checking = useSubject(form.sending);
  const submit = async ({ code }: { code: string }) => {
    if (!code) return undefined;
    const message = await state.checkDiscountCode(code);
    // A change of the cart can drop an accepted code.
    return { succeeded: state.discount.value?.code === code, message, isKept: true };
  };
  return (
    <div className={styles.code}>
      <Form state={form} fields={[{ ...codeField, value: accepted }]} onSubmit={submit}>
        <KivButton type="submit" look="link" options={{ ...button, textColor: green }}>
          {checking ? <PreLoader padding={0} /> : 'ثبت کد'}
        </KivButton>
      </Form>
    </div>
  );
}
