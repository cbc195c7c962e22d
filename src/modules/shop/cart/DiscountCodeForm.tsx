import { useId, useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { Form } from '@/components/form/Form';
import { FormState } from '@/components/form/formState';
import { PreLoader } from '@/components/loader/PreLoader';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import { useSubject } from '@/core/state/subject';
import styles from './cart.module.css';
import type { ShopCart } from './shopCart';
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
  state: ShopCartState;
}

/** The form for one visit: a refused code isn't kept for the next. */
export function useCodeForm(state: ShopCartState): CodeForm {
  const [form] = useState(() => {
    state.forgetRefusals();
    return new FormState(codeField.label);
  });
  return { id: useId(), form, state };
}

/**
 * Submits a typed code that is still unanswered. Returns whether the order may go on: after a check,
 * it waits for the next tap, so that the user sees the outcome first.
 */
export async function submitTypedCode(
  { id, form, state }: CodeForm,
  lines: ShopCart[],
): Promise<boolean> {
  const { code = '', tooShort, failed } = form.entries.value as Record<string, string>;
  const typed = code.trim();
  const isAnswered = () => !typed || typed === tooShort || state.isAnswered(typed, lines);
  if (isAnswered() && !form.sending.value) return true;
  (document.getElementById(id) as HTMLFormElement).requestSubmit();
  await form.sending.until((sending) => !sending);
  const answered = isAnswered();
  form.change({ failed: answered ? '' : typed });
  // The second failure doesn't stop the order: in an outage, its own check fails too.
  return !answered && typed === failed;
}

/** The message goes when the user leaves the cart: it would cover the address form. */
const showBriefly = async (message: string) => message && showSnackBar(message);

/** The field with its button inside. */
export function DiscountCodeForm({ id, form, state }: CodeForm) {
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
    <div className={styles.code}>
      <Form
        id={id}
        state={form}
        fields={[{ ...codeField, value: accepted }]}
        onSubmit={submit}
        // The field shows the error. The next tap on the order's button goes on without the code.
        onInvalid={() => form.change({ tooShort: form.entries.value.code ?? '' })}
        confirm={showBriefly}
      >
        <KivButton type="submit" look="link" options={{ ...button, textColor: green }}>
          {checking ? <PreLoader padding={0} /> : 'ثبت کد'}
        </KivButton>
      </Form>
    </div>
  );
}
