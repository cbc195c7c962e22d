import { useState } from 'react';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import type { PageProps } from '@/core/router/moduleTemplate';
import { SearchAndMenu } from '@/features/page/SearchAndMenu';
import { shopFrame } from '../parts/ShopPage';
import type { Shop } from '../record';
import { DownloadsList, FactorsList } from './PurchaseLists';
import { PurchasesFrame } from './PurchasesFrame';
import { downloadsState, factorsState } from './purchaseStates';

export default function VideoPurchasesPage({ instance: shop }: PageProps<Shop>) {
  const [selected, select] = useState(0);
  const tabs = [
    { title: 'فاکتورها', body: <FactorsList shop={shop} layout="rows" /> },
    { title: 'دانلودها', body: <DownloadsList shop={shop} layout="rows" /> },
  ];
  return (
    <PurchasesFrame
      {...shopFrame(shop, shop.skeletons.cart, 'خریدهای من')}
      actions={<SearchAndMenu />}
      state={selected === 0 ? factorsState(shop) : downloadsState(shop)}
    >
      <StaticTabs tabs={tabs} selected={selected} onSelect={select} look="underlined" sticky />
    </PurchasesFrame>
  );
}
