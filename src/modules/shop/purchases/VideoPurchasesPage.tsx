/*
 * Shows the invoices and the bought videos as two tabs of one page. The selected index decides
 * both the visible list and the state that a pull refreshes.
 */
import { type ComponentType, useState } from 'react';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { DesignContext } from '@/core/design/DesignContext';
import type { PageProps } from '@/core/router/moduleTemplate';
import { SearchAndMenu } from '@/features/page/SearchAndMenu';
import { shopFrame } from '../parts/ShopPage';
import type { Shop } from '../record';
import { DownloadsList, FactorsList, type ListProps } from './PurchaseLists';
import { PurchasesFrame } from './PurchasesFrame';
import { downloadsState, factorsState } from './purchaseStates';

export default function VideoPurchasesPage({ instance: shop }: PageProps<Shop>) {
  const [selected, select] = useState(0);
  // The page's frame is built from the cart skeleton, so each list is given the default skeleton's
  // design again.
  const styled = (List: ComponentType<ListProps>) => (
    <DesignContext value={shop.skeletons.default.design}>
      <List shop={shop} layout="rows" />
    </DesignContext>
  );
  // The order is tied to the state chosen below, where index 0 means the invoices.
  const tabs = [
    { title: 'فاکتورها', body: styled(FactorsList) },
    { title: 'دانلودها', body: styled(DownloadsList) },
  ];
  // The actions follow the spread, so they win over any from shopFrame.
  return (
    <PurchasesFrame
      shop={shop}
      {...shopFrame(shop, shop.skeletons.cart, 'خریدهای من')}
      actions={<SearchAndMenu />}
      state={selected === 0 ? factorsState(shop) : downloadsState(shop)}
    >
      <StaticTabs tabs={tabs} selected={selected} onSelect={select} look="underlined" sticky />
    </PurchasesFrame>
  );
}
