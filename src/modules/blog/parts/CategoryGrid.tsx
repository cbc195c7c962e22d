import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { BlogCategory } from '../replies';
import styles from './CategoryGrid.module.css';
import { coloured, useOpenCategory } from './CategoryStrip';
import { NoPosts } from './PostList';

interface CategoryGridProps {
  categories: BlogCategory[];
  /** The name under its picture, or on it; where there is none, on the category's colour. */
  look: 'cards' | 'buttons';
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

function CategoryCard({ category }: { category: BlogCategory }) {
  const open = useOpenCategory();
  return (
    <KivColumnCard image={<KivImageNetwork src={category.image} />} onTap={() => open(category)}>
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivColumnCard>
  );
}

function CategoryTile({ category }: { category: BlogCategory }) {
  const { card } = useDesign();
  const open = useOpenCategory();
  return (
    <KivOverlayCard
      options={coloured(card, category)}
      image={category.image && <KivImageNetwork src={category.image} />}
      style={{ blockSize: '100%' }}
      onTap={() => open(category)}
    >
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivOverlayCard>
  );
}

const looks = { cards: CategoryCard, buttons: CategoryTile };
