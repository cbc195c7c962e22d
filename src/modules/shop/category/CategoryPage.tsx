/*
 * Shows one category with its optional cover, filter bar, sub-categories and products. The list
 * and the filter live together in the `CategoryState` for this shop and id, so the filter bar
 * changes what the grid below it shows.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { Cover } from '../parts/Cover';
import { ProductGrid } from '../parts/ProductCards';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import { categoryState } from './categoryState';
import { FilterBar } from './FilterBar';

export default function CategoryPage({ instance: shop, args }: PageProps<Shop>) {
  // Route arguments are strings, so the cover appears only for the exact text 'true'.
  const [id = '', title = '', withCover] = args;
  // Refreshing goes through this state and not through its list, because the state also drops the
  // filter and puts it back if loading fails.
  const state = categoryState(shop, id);
  return (
    <ShopPage
      shop={shop}
      skeleton={shop.skeletons.category}
      title={title}
      state={state.list}
      onRefresh={() => state.refresh()}
    >
      {({ setting, oneCategory, categories, products }) => (
        <>
          {withCover === 'true' && <Cover image={oneCategory.image} title={oneCategory.name} />}
          <FilterBar state={state} setting={setting} />
          <CategoryStrip
            categories={categories}
            routeTo={categoryRouteWithImageFlag}
            more={routeOf('this', 'sub_category_list', id, title)}
            {...shop.subCategoryChips}
          />
          <ProductGrid shop={shop} setting={setting} products={products} />
        </>
      )}
    </ShopPage>
  );
}
