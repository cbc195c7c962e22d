/*
 * Shows the first few categories in a strip, as coloured buttons or as pictures, and ends it with
 * a button to the full page if some are left over. Without categories nothing is rendered.
 */
import { KivButton } from '@/components/button/KivButton';
import { useLink } from '@/core/router/useLink';
import type { Blog } from '../record';
import type { BlogCategory } from '../replies';
import { CategoryButton, CategoryPicture } from './CategoryCards';
import { Strip } from './Strip';

/** More than these are left to a page of their own. */
const most = 5;

/**
 * Apart from Category, an entry may hold only props of Strip, because the rest of it is spread
 * there.
 */
const looks = {
  buttons: { Category: CategoryButton, height: 52, itemWidth: undefined },
  pictures: { Category: CategoryPicture, height: 150, itemWidth: 120 },
};

interface CategoryStripProps {
  blog: Blog;
  categories: BlogCategory[];
  /** The page with all of them. */
  more: string;
  look?: keyof typeof looks;
}

/**
 * With five categories there is no extra button; with six, five are shown and the button follows.
 */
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
