import { KivButton } from '@/components/button/KivButton';
import { KivColumnCard } from '@/components/card/KivColumnCard';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import type { BlogCategory } from '../replies';

interface CategoryProps {
  category: BlogCategory;
}

function useOpenCategory({ id, name }: BlogCategory): () => void {
  const link = useLink();
  return () => void link(routeOf('this', 'category', id, name));
}

/** A group in the colour that the panel has for a category, if it has one. */
const coloured = <Group extends DesignBox>(group: Group, { color }: BlogCategory): Group =>
  color ? { ...group, backgroundColor: color } : group;

/** The name on the category's colour. */
export function CategoryButton({ category }: CategoryProps) {
  const { panel } = useDesign();
  return (
    <KivButton options={coloured(panel, category)} onTap={useOpenCategory(category)}>
      {category.name}
    </KivButton>
  );
}

/** The name on the category's picture. */
export function CategoryPicture({ category }: CategoryProps) {
  const { panel } = useDesign();
  return (
    <KivOverlayCard
      options={panel}
      image={<KivImageNetwork src={category.image} />}
      onTap={useOpenCategory(category)}
    >
      <KivText lines={3}>
        <b>{category.name}</b>
      </KivText>
    </KivOverlayCard>
  );
}

/** The name on the category's picture; where there is none, on its colour. */
export function CategoryTile({ category }: CategoryProps) {
  const { card } = useDesign();
  return (
    <KivOverlayCard
      options={coloured(card, category)}
      image={category.image && <KivImageNetwork src={category.image} />}
      onTap={useOpenCategory(category)}
    >
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivOverlayCard>
  );
}

/** The name under the category's picture. */
export function CategoryCard({ category }: CategoryProps) {
  return (
    <KivColumnCard
      image={<KivImageNetwork src={category.image} />}
      onTap={useOpenCategory(category)}
    >
      <KivText look="title" lines={2}>
        {category.name}
      </KivText>
    </KivColumnCard>
  );
}
