/*
 * Shows a grid of categories, loaded for the parent in the route's first argument, and leaves
 * loading and the page frame to `ShopPage`.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { CategoryGrid } from '@/features/categories/CategoryGrid';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopState } from '../states';

/** The top-level categories or, given a category's id and name, its sub-categories. */
export default function CategoryListPage({ instance: shop, args }: PageProps<Shop>) {
  const [parent = '', title = 'دسته ها'] = args;
  const state = shopState.categoryList(shop, parent);
  // Sub-categories appear as buttons whatever the shop's layout says; the layout decides for the
  // top level only.
  const look = parent ? 'buttons' : shop.layouts.categoryList;
  return (
    <ShopPage shop={shop} skeleton={shop.skeletons.categoryList} title={title} state={state}>
      {({ categories }) => (
        <CategoryGrid categories={categories} routeTo={categoryRouteWithImageFlag} look={look} />
      )}
    </ShopPage>
  );
}
