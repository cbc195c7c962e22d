/*
 * Searches the shop's products and shows what is found as rows, inside the same frame as the other
 * shop pages.
 */
import { useState } from 'react';
import type { PageProps } from '@/core/router/moduleTemplate';
import { SearchView } from '@/features/search/SearchView';
import { Parent } from '@/skeletons/Parent';
import { ProductRows } from '../parts/ProductCards';
import { shopFrame, usePreparedShopPages } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopSearch } from './shopSearch';

export default function SearchPage({ instance: shop }: PageProps<Shop>) {
  // The initialiser keeps one search across renders; calling `shopSearch` directly would build a
  // new one at each render.
  const [search] = useState(() => shopSearch(shop));
  usePreparedShopPages(shop);
  return (
    <Parent {...shopFrame(shop, shop.skeletons.search, 'جستجو')}>
      <SearchView search={search}>
        {(found) => <ProductRows shop={shop} {...found} emptyText="هیچ مطلبی وجود ندارد" />}
      </SearchView>
    </Parent>
  );
}
