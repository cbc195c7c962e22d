/*
 * Renders the checkout step that collects the buyer's details and hands them to the payment flow.
 * Once the shop's setting has loaded, the cart's content is shown around either the form or, for a
 * guest in a shop that needs a login, a prompt. The submit button sits in the bottom bar, outside
 * the form element, and the two are joined by a shared id. What the user types lives in
 * `addressState`, so the page holds no form values of its own.
 */
import { useEffect, useId } from 'react';
import { Form } from '@/components/form/Form';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useController } from '@/core/page/useController';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useUser } from '@/core/session/user';
import { useSubject } from '@/core/state/subject';
import { PageStatus } from '@/features/page/PageStatus';
import { Parent } from '@/skeletons/Parent';
import { CartContent } from '../cart/CartContent';
import { useShopCart } from '../cart/shopCart';
import { shopCartState } from '../cart/shopCartState';
import type { ShopWithSetting } from '../price';
import { PurchasesPrompt } from '../purchases/PurchasesPrompt';
import type { Shop } from '../record';
import { needsLogin } from '../replies';
import { addressSkeleton } from '../skeletons';
import { buildFormFieldsList } from './addressFields';
import { addressState } from './addressState';
import { ContinueButton } from './ContinueButton';
import styles from './checkout.module.css';
import { goToBank } from './goToBank';

/** The order is taken from the cart when the user pays; `amount` is what the cart has shown. */
export default function AddressPage({ instance: shop, args: [amount] }: PageProps<Shop>) {
  const state = shopCartState(shop).setting;
  const setting = useController(state).resData?.setting;
  const { isLogin } = useUser();
  const { lines } = useShopCart(shop.id);
  const busy = useSubject(addressState().form.sending);
  const id = useId();
  // Falsy until the setting has loaded, so the button can't show before it's known whether a guest
  // may order.
  const mayOrder = setting && (isLogin || !needsLogin(setting));
  const button = mayOrder && lines.length > 0 && (
    <ContinueButton type="submit" form={id} busy={busy} />
  );
  return (
    <Parent skeleton={addressSkeleton} title="ثبت آدرس" bottomBar={button}>
      <PageStatus state={state}>
        {({ setting }) => (
          <CartContent shop={shop} setting={setting}>
            {() =>
              mayOrder ? (
                <AddressForm {...{ shop, setting, id }} amount={Number(amount)} />
              ) : (
                <PurchasesPrompt />
              )
            }
          </CartContent>
        )}
      </PageStatus>
    </Parent>
  );
}

interface AddressFormProps extends ShopWithSetting {
  id: string;
  /**
   * Comes from the route and may be out of date: `goToBank` compares it with the present price.
   */
  amount: number;
}

function AddressForm({ shop, setting, id, amount }: AddressFormProps) {
  const state = addressState();
  // A remount with the same state fetches nothing, because `prefill` returns the promise it has
  // kept.
  useEffect(() => void state.prefill(), [state]);
  const payment = { shop, setting, design: addressSkeleton.design, amount };
  const order = async () => {
    // Passed as a callback, so that the draft is stored and the form is read only after the user
    // has agreed on the amount and chosen a gateway.
    await goToBank(payment, () => state.submit(setting));
    return undefined;
  };
  return (
    <div className={styles.address}>
      <Form
        id={id}
        state={state.form}
        fields={buildFormFieldsList(setting)}
        onInvalid={() => showSnackBar('خطا های فرم را برطرف کنید')}
        onSubmit={order}
      />
    </div>
  );
}
