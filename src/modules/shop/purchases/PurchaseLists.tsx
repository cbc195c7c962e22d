/*
 * Lists the user's invoices and bought videos. Both lists get their state from the shop, let
 * PageStatus wait for the reply, and give the same state to ReachEnd below the items. The invoice
 * cards and the page of a single invoice share invoiceFacts, so both begin with the same lines.
 */
import { KivCard } from '@/components/card/KivCard';
import { LongList } from '@/components/list/LongList';
import { ReachEnd } from '@/components/status/ReachEnd';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { EmptyText } from '@/features/page/EmptyText';
import { PageStatus } from '@/features/page/PageStatus';
import { type Fact, Facts } from '../parts/Facts';
import { ProductGrid, ProductRows } from '../parts/ProductCards';
import lists from '../parts/ProductCards.module.css';
import type { Shop } from '../record';
import { downloadsState, factorsState, type SingleMyShoppingRes } from './purchaseStates';

export interface ListProps {
  shop: Shop;
  /**
   * For invoices this is also a class name in ProductCards.module.css, looked up as lists[layout],
   * so a new layout needs a class there.
   */
  layout: 'rows' | 'grid';
}

/** The user's invoices. */
export function FactorsList({ shop, layout }: ListProps) {
  const state = factorsState(shop);
  return (
    <PageStatus state={state}>
      {({ previousPurchases }) => (
        <>
          {previousPurchases.length === 0 && <EmptyText>هیچ محصولی وجود ندارد</EmptyText>}
          <LongList items={previousPurchases} className={lists[layout]}>
            {(invoice) => <InvoiceCard {...{ shop, layout, invoice }} />}
          </LongList>
          <ReachEnd controller={state} />
        </>
      )}
    </PageStatus>
  );
}

/** The videos that the user has bought. */
export function DownloadsList({ shop, layout }: ListProps) {
  const state = downloadsState(shop);
  // The capital letter matters: JSX would take a lower-case name for an HTML element.
  const Products = layout === 'grid' ? ProductGrid : ProductRows;
  return (
    <PageStatus state={state}>
      {({ downloadList }) => (
        <>
          <Products shop={shop} products={downloadList} />
          <ReachEnd controller={state} />
        </>
      )}
    </PageStatus>
  );
}

/** The lines with which every invoice begins. */
export const invoiceFacts = (invoice: Omit<SingleMyShoppingRes, 'id'>): Fact[] => [
  { label: 'کد رهگیری', value: invoice.tracking_code },
  { label: 'تاریخ خرید', value: invoice.date || invoice.date_gregorian },
];

/** Only an invoice of goods has a page of its own. */
function InvoiceCard({ shop, layout, invoice }: ListProps & { invoice: SingleMyShoppingRes }) {
  // Called for videos too, although their cards can't be tapped, because a hook must not depend on
  // a condition.
  const link = useLink();
  // The route carries factor_id, not the invoice's id.
  const open = () => link(routeOf('this', 'history_one_purchase', invoice.factor_id));
  // A price of 0 still counts as a value; only null or undefined becomes false.
  const paid: Fact = { label: 'مبلغ پرداخت شده', value: invoice.price ?? false };
  return (
    <KivCard
      onTap={shop.sells === 'goods' ? open : undefined}
      padding={layout === 'grid' ? 12 : 16}
    >
      <Facts facts={[...invoiceFacts(invoice), paid]} stacked={layout === 'grid'} />
    </KivCard>
  );
}
