/*
 * Computes the totals from the stored lines and the current reduction, and asks the state to renew
 * that reduction whenever it was granted for other contents.
 */
import { useEffect } from 'react';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useSubject } from '@/core/state/subject';
import type { Shop } from '../record';
import type { Setting } from '../replies';
import { type CartTotals, getFactorPrices } from './cartTotals';
import { useShopCart } from './shopCart';
import { contentsOf, shopCartState } from './shopCartState';

/** The cart's totals. Keeps the discount code's reduction in step with the lines. */
export function useCartTotals(shop: Shop, setting: Setting): CartTotals {
  const state = shopCartState(shop);
  const { lines } = useShopCart(shop.id);
  const discount = useSubject(state.discount);
  const contents = contentsOf(lines);
  useEffect(() => {
    // An empty cart has empty contents, which would equal the `grantedFor` of a restored code. It
    // is therefore passed on to `renewDiscount`, which then forgets the code.
    if (!discount || (contents && discount.grantedFor === contents)) return;
    void state.renewDiscount().then((news) => news && showSnackBar(news));
  }, [state, discount, contents]);
  return getFactorPrices(shop, setting, lines, discount?.reduction);
}
