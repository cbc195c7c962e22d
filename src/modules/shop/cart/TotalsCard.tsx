/*
 * Lists the amounts of an order in a panel, from the price of the goods down to the amount to pay.
 */
import { KivPanel } from '@/components/card/KivCard';
import { type Fact, Facts } from '../parts/Facts';
import type { Setting } from '../replies';
import type { CartTotals } from './cartTotals';

export function TotalsCard({ totals, setting }: { totals: CartTotals; setting: Setting }) {
  // The amounts in between turn from 0 into false, while the first and the last stay numbers, even
  // for a cart that costs 0.
  const facts: Fact[] = [
    { label: 'قیمت کالاها', value: totals.price },
    { label: 'تخفیف کالاها', value: totals.priceDifferences || false, look: 'highlight' },
    { label: 'هزینه ارسال', value: totals.shippingCost || false },
    { label: 'مبلغ مالیات', value: totals.tax || false },
    { label: 'مبلغ تخفیف اعمال شده', value: totals.reduction || false, look: 'highlight' },
    { label: 'قیمت قابل پرداخت', value: totals.finalPrice, look: 'total' },
  ];
  return (
    <KivPanel>
      <Facts facts={facts} setting={setting} />
    </KivPanel>
  );
}
