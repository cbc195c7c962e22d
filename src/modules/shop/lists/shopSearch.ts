import * as v from 'valibot';
import { panelUrl } from '@/core/api/panelUrl';
import { pagedBy } from '@/core/state/paging';
import { type SearchQuery, SearchState } from '@/features/search/searchState';
import type { Shop } from '../record';
import { CategoryListRes, ShopSearchRes } from '../replies';
import { ShopReq } from '../requests';
import { shopController } from '../states';

const schema = v.pipe(
  CategoryListRes,
  v.transform(({ categories }) => categories),
);

export function shopSearch(shop: Shop) {
  const { searchLimit: limit, searchCategoriesEndpoint } = shop.requests;
  const partsOf = ({ text, category }: SearchQuery, page: number) => ({
    setting: true,
    products: { page, limit, catId: category, search: text },
  });
  return new SearchState(shop, {
    categories: {
      apiSetuper: { url: panelUrl(shop, searchCategoriesEndpoint), schema },
      request: () => ShopReq({ categories: { parentCatId: '' } }),
    },
    results: (query) =>
      shopController(shop, ShopSearchRes, (page) => partsOf(query(), page), {
        paging: pagedBy('products', limit),
      }),
  });
}
