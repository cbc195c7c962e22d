/*
 * Shows a category's filter bar, optional sub-category tiles and products in a bare page. The
 * filter and the list share one state, as on the full category page, but its pages hold 5
 * products.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { ContentPage } from '@/features/page/ContentPage';
import { CategoryTiles } from '../parts/CategoryTiles';
import { ProductGrid } from '../parts/ProductCards';
import type { Shop } from '../record';
import { subCategoryState } from './categoryState';
import { FilterBar } from './FilterBar';

/** A category's products without an app bar. No page links to it, but a slide or a menu can. */
export default function SubCategoryPage({ instance: shop, args }: PageProps<Shop>) {
  // The tiles need the exact text 'true' as the second argument.
  const [id = '', withSubCategories] = args;
  // Comes from a separate set of instances, so a filter chosen here doesn't affect the same
  // category's full page.
  const state = subCategoryState(shop, id);
  return (
    <ContentPage
      bare
      sideMenu
      skeleton={shop.skeletons.default}
      state={state.list}
      onRefresh={() => state.refresh()}
    >
      {({ setting, categories, products }) => (
        <>
          <FilterBar state={state} setting={setting} />
          {withSubCategories === 'true' && <CategoryTiles categories={categories} />}
          <ProductGrid shop={shop} setting={setting} products={products} />
        </>
      )}
    </ContentPage>
  );
}
