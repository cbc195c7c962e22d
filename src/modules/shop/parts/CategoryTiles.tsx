import { CategoryStrip } from '@/features/categories/CategoryStrip';
import { type Category, categoryRouteWithImageFlag } from '@/features/categories/category';

/** A row of small square categories. Its "more" button leads to the top-level ones. */
export function CategoryTiles({ categories }: { categories: Category[] }) {
  return (
    <CategoryStrip
      look="icons"
      categories={categories}
      routeTo={categoryRouteWithImageFlag}
      more="this/category_list"
    />
  );
}
