import { KivButton } from '@/components/button/KivButton';
import { Strip } from '@/components/list/Strip';
import { useLink } from '@/core/router/useLink';
import { CategoryButton, CategoryIconTile, CategoryPicture } from './CategoryCards';
import type { Category, CategoryRoute } from './category';

const looks = {
  buttons: { Card: CategoryButton, height: 52, itemWidth: undefined },
  pictures: { Card: CategoryPicture, height: 150, itemWidth: 120 },
  tiles: { Card: CategoryIconTile, height: 100, itemWidth: undefined },
};

interface CategoryStripProps {
  categories: Category[];
  routeTo: CategoryRoute;
  /** The route of the page that lists all of them. */
  more: string;
  moreText?: string;
  look?: keyof typeof looks;
  /** How many categories are shown at most. */
  shown?: number;
  /** From this many categories on, the "more" button appears. */
  moreFrom?: number;
}

export function CategoryStrip({
  categories,
  routeTo,
  more,
  moreText = 'بیشتر',
  look = 'buttons',
  shown = 5,
  moreFrom = shown + 1,
}: CategoryStripProps) {
  const link = useLink();
  if (categories.length === 0) return null;
  const { Card, ...size } = looks[look];
  return (
    <Strip {...size}>
      {categories.slice(0, shown).map((category) => (
        <Card key={category.id} category={category} routeTo={routeTo} />
      ))}
      {categories.length >= moreFrom && <KivButton onTap={() => link(more)}>{moreText}</KivButton>}
    </Strip>
  );
}
