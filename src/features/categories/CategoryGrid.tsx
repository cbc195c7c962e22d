/*
 * Shows categories as a list of cards in the one look that the caller picks, or `EmptyText` if
 * there are none. The cards work out their own links with `routeTo`.
 */
import { EmptyText } from '@/features/page/EmptyText';
import { CategoryCard, CategoryTile, LowCategoryCard } from './CategoryCards';
import styles from './CategoryGrid.module.css';
import type { Category, CategoryRoute } from './category';

const looks = { cards: CategoryCard, lowCards: LowCategoryCard, buttons: CategoryTile };

export interface CategoryGridProps {
  categories: Category[];
  routeTo: CategoryRoute;
  look: keyof typeof looks;
}

export function CategoryGrid({ categories, routeTo, look }: CategoryGridProps) {
  // The capital matters: JSX takes a lowercase tag for an HTML element.
  const Card = looks[look];
  if (categories.length === 0) return <EmptyText />;
  return (
    <ul className={styles.grid}>
      {categories.map((category) => (
        <li key={category.id}>
          <Card category={category} routeTo={routeTo} />
        </li>
      ))}
    </ul>
  );
}
