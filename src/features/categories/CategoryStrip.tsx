import { MoreButton } from '@/components/list/MoreButton';
import { Strip } from '@/components/list/Strip';
import {
  CategoryButton,
  CategoryIcon,
  CategoryPicture,
  CategorySquare,
  MoreSquare,
} from './CategoryCards';
import type { Category, CategoryRoute } from './category';

const looks = {
  buttons: { Card: CategoryButton, More: MoreButton, height: 52, itemWidth: undefined },
  pictures: { Card: CategoryPicture, More: MoreButton, height: 150, itemWidth: 120 },
  squares: { Card: CategorySquare, More: MoreSquare, height: 100, itemWidth: undefined },
  icons: { Card: CategoryIcon, More: MoreSquare, height: 100, itemWidth: undefined },
};

interface CategoryStripProps {
  categories: Category[];
  routeTo: CategoryRoute;
  /** The route of the page that lists all of them. */
  more: string;
  moreText?: string;
  moreInverted?: boolean;
  look?: keyof typeof looks;
  /** How many categories are shown at most. */
  shown?: number;
  /** From this many categories on, the "more" button appears. */
  moreFrom?: number;
  /** By default, pictures are at least 120 pixels wide and buttons as wide as their text. */
  itemWidth?: number;
}

export function CategoryStrip({
  categories,
  routeTo,
  more,
  moreText = 'بیشتر',
  moreInverted,
  look = 'buttons',
  shown = 5,
  moreFrom = shown + 1,
  itemWidth = looks[look].itemWidth,
}: CategoryStripProps) {
  if (categories.length === 0) return null;
  const { Card, More, height } = looks[look];
  return (
    <Strip height={height} itemWidth={itemWidth} flexible={look === 'pictures'}>
      {categories.slice(0, shown).map((category) => (
        <Card key={category.id} category={category} routeTo={routeTo} />
      ))}
      {categories.length >= moreFrom && (
        <More route={more} inverted={moreInverted}>
          {moreText}
        </More>
      )}
    </Strip>
  );
}
