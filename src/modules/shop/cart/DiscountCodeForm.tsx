import { KivButton } from '@/components/button/KivButton';
import { Form } from '@/components/form/Form';
import { PreLoader } from '@/components/loader/PreLoader';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import { useSubject } from '@/core/state/subject';
import styles from './cart.module.css';
import type { ShopCartState } from './shopCartState';
import { useAction } from './useAction';

const codeField = {
  name: 'code',
  label: 'کد تخفیف',
  fieldType: 'code',
  minLength: 6,
  errorText: 'کد تخفیف حداقل شامل 6 کاراکتر می باشد!',
} as const;

const green = 0xff4caf50;

/** The field with its button inside. While a code is being checked, the field is locked. */
export function DiscountCodeForm({ state }: { state: ShopCartState }) {
  const { button } = useDesign();
  const accepted = useSubject(state.discount)?.code;
  const [checking, run] = useAction();
  const submit = ({ code }: { code: string }) => {
    if (!code) return;
    run(async () => {
      const message = await state.checkDiscountCode(code);
      if (message) showSnackBar(message);
    });
  };
  return (
    <div className={styles.code}>
      <Form fields={[{ ...codeField, value: accepted, readOnly: checking }]} onSubmit={submit}>
        <KivButton type="submit" look="link" options={{ ...button, textColor: green }}>
          {checking ? <PreLoader padding={0} /> : 'ثبت کد'}
        </KivButton>
      </Form>
    </div>
  );
}
