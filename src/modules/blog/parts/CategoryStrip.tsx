import { KivButton } from '@/components/button/KivButton';
import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import type { DesignBox } from '@/core/design/design';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import type { Blog } from '../record';
import type { BlogCategory } from '../replies';
import { Strip } from './Strip';

/** More than these are left to a page of their own. */
const most = 5;

interface CategoryStripProps {
  blog: Blog;
  categories: BlogCategory[];
  /** The page with all of them. */
  more: string;
  look?: 'buttons' | 'pictures';
}

export function CategoryStrip({ blog, categories, more, look = 'buttons' }: CategoryStripProps) {
  const link = useLink();
  if (categories.length === 0) return null;
  const { Category, ...size } = looks[look];
  return (
    <Strip {...size}>
      {categories.slice(0, most).map((category) => (
        <Category key={category.id} category={category} />
      ))}
      {categories.length > most && (
        <KivButton onTap={() => link(more)}>{blog.texts.more}</KivButton>
      )}
    </Strip>
  );
}

export function useOpenCategory(): (category: BlogCategory) => void {
  const link = useLink();
  return ({ id, name }) => void link(routeOf('this', 'category', id, name));
}

/** A group in the colour that the panel has for a category, if it has one. */
export const coloured = <Group extends DesignBox>(group: Group, { color }: BlogCategory): Group =>
  color ? { ...group, backgroundColor: color } : group;

export function CategoryButton({ category }: { category: BlogCategory }) {
  const { panel } = useDesign();
  const open = useOpenCategory();
  return (
    <KivButton options={coloured(panel, category)} onTap={() => open(category)}>
      {category.name}
    </KivButton>
  );
}

function CategoryPicture({ category }: { category: BlogCategory }) {
  const { panel } = useDesign();
  const open = useOpenCategory();
  return (
    <KivOverlayCard
      options={panel}
      image={<KivImageNetwork src={category.image} />}
      onTap={() => open(category)}
    >
      <KivText lines={3}>
        <b>{category.name}</b>
      </KivText>
    </KivOverlayCard>
  );
}

const looks = {
  buttons: { Category: CategoryButton, height: 52, itemWidth: undefined },
  pictures: { Category: CategoryPicture, height: 150, itemWidth: 120 },
};
