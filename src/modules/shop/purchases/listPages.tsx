/*
 * Wraps each list in PurchasesFrame. The frame and the list get their state from the same
 * function, so a pull refreshes what is on the screen.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import type { Shop } from '../record';
import { DownloadsList, FactorsList } from './PurchaseLists';
import { PurchasesFrame } from './PurchasesFrame';
import { downloadsState, factorsState } from './purchaseStates';

/**
 * Without a layout, the pages show rows.
 */
type ListPageProps = PageProps<Shop> & { layout?: 'rows' | 'grid' };

export const FactorsListStr1 = ({ instance: shop, layout = 'rows' }: ListPageProps) => (
  <PurchasesFrame shop={shop} state={factorsState(shop)}>
    <FactorsList shop={shop} layout={layout} />
  </PurchasesFrame>
);

export const DownloadsListStr1 = ({ instance: shop, layout = 'rows' }: ListPageProps) => (
  <PurchasesFrame shop={shop} state={downloadsState(shop)}>
    <DownloadsList shop={shop} layout={layout} />
  </PurchasesFrame>
);

/**
 * The layout stands after the spread, so the grid wins over a layout in the props.
 */
export const FactorsListStr2 = (page: ListPageProps) => <FactorsListStr1 {...page} layout="grid" />;

export const DownloadsListStr2 = (page: ListPageProps) => (
  <DownloadsListStr1 {...page} layout="grid" />
);
