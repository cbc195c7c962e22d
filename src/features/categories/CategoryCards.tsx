import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivColumnCardOverlayIcon } from '@/components/card/KivColumnCardOverlayIcon';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { useLink } from '@/core/router/useLink';
import styles from './CategoryCards.module.css';
import type { Category, CategoryRoute } from './category';

interface CategoryProps {
  category: Category;
  routeTo: CategoryRoute;
}

function useOpenCategory(route: string): () => void {
  const link = useLink();
  return () => void link(route);
}

/** Returns the design group with the category's colour as its background, if it has one. */
function coloured<Group extends DesignBox>(group: Group, { color }: Category): Group {
  if (!color) return group;
  const coversPage = color >>> 24 >= 0x80;
  // `designStyle` darkens the white where the colour is too bright for it.
  const whiteText = coversPage && { textColor: 0xffffffff, titleColor: 0xffffffff };
  return { ...group, backgroundColor: color, ...whiteText };
}

/** The name on the category's colour. */
export function CategoryButton({ category, routeTo }: CategoryProps) {
  const { panel } = useDesign();
  return (
    <KivOverlayCard
      className={styles.button}
      options={coloured(panel, category)}
      height={0}
      onTap={useOpenCategory(routeTo(category))}
    >
      <KivText lines={4}>
        <b>{category.name}</b>
      </KivText>
    </KivOverlayCard>
  );
}

/** For a category without a picture. The shade behind its name would look like a stain. */
const plainVeil = 0x70000000;

/** The name on the category's picture. */
export function CategoryPicture({ category, routeTo }: CategoryProps) {
  const { panel } = useDesign();
  return (
    <KivOverlayCard
      className={styles.picture}
      options={panel}
      image={<KivImageNetwork src={category.image} />}
      veil={category.image ? undefined : plainVeil}
      onTap={useOpenCategory(routeTo(category))}
    >
      <KivText look="title" lines={3}>
        {category.name}
      </KivText>
    </KivOverlayCard>
  );
}

/** The name on the category's picture; where there is none, on its colour. */
export function CategoryTile({ category, routeTo }: CategoryProps) {
  const { card } = useDesign();
  return (
    <KivOverlayCard
      className={styles.tile}
      options={coloured(card, category)}
      image={category.image && <KivImageNetwork src={category.image} />}
      onTap={useOpenCategory(routeTo(category))}
    >
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivOverlayCard>
  );
}

type SquareProps = CategoryProps & { at?: 'center' | 'bottom' };

/** A small square with the name on the category's picture, or else its icon on its colour. */
export function CategorySquare({ category, routeTo, at = 'bottom' }: SquareProps) {
  const { name, image, icon } = category;
  const { panel } = useDesign();
  return (
    <KivColumnCardOverlayIcon
      title={name}
      image={image}
      icon={icon}
      at={at}
      options={coloured(panel, category)}
      onTap={useOpenCategory(routeTo(category))}
    />
  );
}

/** The same square for a category whose icon wins over its picture. */
export function CategoryIcon({ category, routeTo }: CategoryProps) {
  const shown = category.icon ? { ...category, image: '' } : category;
  return <CategorySquare category={shown} routeTo={() => routeTo(category)} at="center" />;
}

/** The last square: opens the page with all categories. */
export function MoreSquare({ route, children }: { route: string; children: string }) {
  return <KivColumnCardOverlayIcon title={children} onTap={useOpenCategory(route)} />;
}

/** The name under the category's picture: a square or, if `low`, only as high as its content. */
export function CategoryCard({ category, routeTo, low }: CategoryProps & { low?: boolean }) {
  return (
    <KivColumnCard
      className={low ? styles.lowCard : styles.card}
      imageHeight={low ? 80 : 100}
      image={<KivImageNetwork src={category.image} />}
      onTap={useOpenCategory(routeTo(category))}
    >
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivColumnCard>
  );
}

export const LowCategoryCard = (props: CategoryProps) => <CategoryCard {...props} low />;
