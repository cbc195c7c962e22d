/*
 * Lists categories in a grid, each drawn by the component that look selects.
 */
import type { BlogCategory } from '../replies';
import { CategoryCard, CategoryTile } from './CategoryCards';
import styles from './CategoryGrid.module.css';
import { NoPosts } from './PostList';

/**
 * Cards have the name under the picture; buttons have it on the picture, or on the category's
 * colour if there is none.
 */
const looks = { cards: CategoryCard, buttons: CategoryTile };

interface CategoryGridProps {
  categories: BlogCategory[];
  look: keyof typeof looks;
}

export function CategoryGrid({ categories, look }: CategoryGridProps) {
  const Category = looks[look];
  if (categories.length === 0) return <NoPosts />;
  return (
    <ul className={styles.grid}>
      {categories.map((category) => (
        <li key={category.id}>
          <Category category={category} />
        </li>
      ))}
    </ul>
  );
}
