/*
 * Builds the product search of a shop from two requests: the categories to filter by, and the
 * pages of products that match the text and category.
 */
import * as v from 'valibot';
import { panelUrl } from '@/core/api/panelUrl';
import { perInstance } from '@/core/state/globalState';
import { pagedBy } from '@/core/state/paging';
import { SearchFilter, type SearchQuery, SearchState } from '@/features/search/searchState';
import type { Shop } from '../record';
import { CategoryListRes, ShopSearchRes } from '../replies';
import { ShopReq } from '../requests';
import { shopController } from '../states';

/**
 * Unwraps the reply, so that the filter receives the bare list of categories.
 */
const schema = v.pipe(
  CategoryListRes,
  v.transform(({ categories }) => categories),
);

const filterState = perInstance((shop: Shop) => {
  const apiSetuper = { url: panelUrl(shop, shop.requests.searchCategoriesEndpoint), schema };
  const request = () => ShopReq({ categories: { parentCatId: '' } });
  return new SearchFilter({ apiSetuper, request });
});

export function shopSearch(shop: Shop) {
  const { searchLimit: limit } = shop.requests;
  // The limit here and the one given to `pagedBy` must stay equal, as both describe the size of
  // the same page.
  const partsOf = ({ text, category }: SearchQuery, page: number) => ({
    setting: true,
    products: { page, limit, catId: category, search: text },
  });
  // `query` is a function, called anew for each page's request, so a request uses the query as it
  // stands at that moment.
  return new SearchState(filterState(shop), (query) =>
    shopController(shop, ShopSearchRes, (page) => partsOf(query(), page), {
      paging: pagedBy('products', limit),
    }),
  );
}
