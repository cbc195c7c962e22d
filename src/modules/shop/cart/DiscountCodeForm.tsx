import { useId, useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { Form } from '@/components/form/Form';
import { FormState } from '@/components/form/formState';
import { PreLoader } from '@/components/loader/PreLoader';
import { showSnackBar } from '@/components/status/showSnackBar';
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

export interface CodeForm {
  id: string;
  form: FormState;
}

/** The form's state for one visit: a refused code isn't kept for the next. */
export function useCodeForm(): CodeForm {
  const [form] = useState(() => new FormState(codeField.label));
  return { id: useId(), form };
}

/** Submits a code that was only typed. Returns true once a code has been answered, or false at once. */
export async function submitTypedCode({ id, form }: CodeForm): Promise<boolean> {
  const { code = '', submitted } = form.entries.value as Record<string, string>;
  const isTyped = code.trim() !== '' && code !== submitted;
  if (!isTyped && !form.sending.value) return false;
  (document.getElementById(id) as HTMLFormElement).requestSubmit();
  await form.sending.until((sending) => !sending);
  return true;
}

/** The message goes when the user leaves the cart: it would cover the address form. */
const showBriefly = async (message: string) => message && showSnackBar(message);

interface DiscountCodeFormProps extends CodeForm {
  state: ShopCartState;
}

/** The field with its button inside. */
export function DiscountCodeForm({ id, form, state }: DiscountCodeFormProps) {
  const { button } = useDesign();
  const accepted = useSubject(state.discount)?.code;
  const checking = useSubject(form.sending);
  const submit = async ({ code }: { code: string }) => {
    if (!code) return undefined;
    const message = await state.checkDiscountCode(code);
    // A change of the cart can drop an accepted code.
    return { succeeded: state.discount.value?.code === code, message, isKept: true };
  };
  return (
    // A code that is too short counts as submitted too, although `submit` isn't called for it.
    <div
      className={styles.code}
      onSubmit={() => form.change({ submitted: form.entries.value.code ?? '' })}
    >
      <Form
        id={id}
        state={form}
        fields={[{ ...codeField, value: accepted }]}
        onSubmit={submit}
        confirm={showBriefly}
      >
        <KivButton type="submit" look="link" options={{ ...button, textColor: green }}>
          {checking ? <PreLoader padding={0} /> : 'ثبت کد'}
        </KivButton>
      </Form>
    </div>
  );
}
