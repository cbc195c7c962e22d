/*
 * Shows a shop's cart: the totals, the discount code form and the lines, with the order button in
 * the bottom bar. The page creates the code form's state once and hands it to both the form and
 * the button, which sit in different parts of the layout, so that a tap on the button can submit a
 * code that was typed but not sent. The lines come from the shared box, so the page, its contents
 * and the button each read them through useShopCart. The button appears once the settings are
 * loaded and the cart has a line.
 */
import { faFileLines } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivShoppingCartIconButton } from '@/components/button/KivShoppingCartIconButton';
import { useDesign } from '@/core/design/DesignContext';
import { useController } from '@/core/page/useController';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { PageStatus } from '@/features/page/PageStatus';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import { MenuButton, Parent } from '@/skeletons/Parent';
import { ContinueButton } from '../checkout/ContinueButton';
import { startCheckout } from '../checkout/startCheckout';
import { currencyOf, type ShopWithSetting } from '../price';
import type { Shop } from '../record';
import { needsLogin } from '../replies';
import { CartContent } from './CartContent';
import { CartLines } from './CartLines';
import styles from './cart.module.css';
import { type CodeForm, DiscountCodeForm, submitTypedCode, useCodeForm } from './DiscountCodeForm';
import { useShopCart } from './shopCart';
import { shopCartState } from './shopCartState';
import { TotalsCard } from './TotalsCard';
import { useAction } from './useAction';
import { useCartTotals } from './useCartTotals';

/**
 * Kept outside the component, so that the hook gets the same array at each render.
 */
const likelyNext = ['address'];

export default function ShopCartPage({ instance: shop }: PageProps<Shop>) {
  usePreparedPages(shop, likelyNext);
  const state = shopCartState(shop);
  // Undefined until the settings have loaded. The title bar and the bottom bar lie outside
  // PageStatus and must cope with that themselves.
  const setting = useController(state.setting).resData?.setting;
  const codeForm = useCodeForm(state);
  // The item count adds up quantities, not lines: two lines with the counts 2 and 1 give 3.
  const { lines, shopCartItemCount } = useShopCart(shop.id);
  // A video shop has the button at once. A goods shop gets it after the settings have loaded, and
  // then if they require a login.
  const hasPurchases = shop.sells === 'videos' || (setting && needsLogin(setting));
  return (
    <Parent
      skeleton={shop.skeletons.cart}
      title={shop.title}
      besideBack={<KivShoppingCartIconButton count={shopCartItemCount} onTap={() => {}} />}
      actions={
        <>
          {hasPurchases && <PurchasesButton />}
          <MenuButton />
        </>
      }
      bottomBar={setting && lines.length > 0 && <CheckoutButton {...{ shop, setting, codeForm }} />}
    >
      <PageStatus state={state.setting}>
        {({ setting }) => <Cart {...{ shop, setting, codeForm }} />}
      </PageStatus>
    </Parent>
  );
}

interface CartProps extends ShopWithSetting {
  codeForm: CodeForm;
}

function Cart({ shop, setting, codeForm }: CartProps) {
  // This hook needs loaded settings and can't be called conditionally, which is why Cart is a
  // component of its own inside PageStatus.
  const totals = useCartTotals(shop, setting);
  return (
    <CartContent shop={shop} setting={setting}>
      {(lines) => (
        <>
          <div className={styles.summary}>
            <TotalsCard totals={totals} setting={setting} />
            <DiscountCodeForm {...codeForm} />
          </div>
          <CartLines shop={shop} lines={lines} currency={currencyOf(setting)} />
        </>
      )}
    </CartContent>
  );
}

function CheckoutButton({ shop, setting, codeForm }: CartProps) {
  const design = useDesign();
  const { lines } = useShopCart(shop.id);
  const [busy, run] = useAction();
  // Resolves to false after a code was checked, even if it was accepted, so the first tap shows
  // the outcome and the next one continues the order.
  const submitCode = () => submitTypedCode(codeForm, lines);
  // submitCode is handed over uncalled, which leaves its timing to startCheckout. The design is
  // read above because hooks can't run inside this handler.
  const start = () => run(() => startCheckout({ shop, setting, design }, submitCode));
  return <ContinueButton busy={busy} onTap={start} />;
}

function PurchasesButton() {
  const link = useLink();
  const open = () => link('this/my_shopping_list');
  return <KivIconButton icon={faFileLines} label="خریدهای من" onClick={open} />;
}
