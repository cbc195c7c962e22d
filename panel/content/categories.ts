import { idOf } from './ids.ts';
import { hash } from './random.ts';

export interface Category {
  id: string;
  name: string;
  /** The parent's id; empty for a top-level category. */
  parent: string;
  image: string | null;
  icon: string | null;
  color: string | null;
  children: string[];
}

/** The category without posts or a picture. */
export const emptyCategory = 'به‌زودی';

const colours = ['#FF8E44AD', '#FFE8505B', '#FF14B1AB', '#FFF9A826', null];

/** More sub-categories than a category page shows, so its "more" button appears. */
const years = ['۱۴۰۵', '۱۴۰۴', '۱۴۰۳', '۱۴۰۲', '۱۴۰۱', '۱۴۰۰'].map((year) => `سال ${year}`);

/** Returns one category per group (two with sub-categories) and a few general ones. */
export function makeCategories(blog: string, groups: string[]): Category[] {
  const tree: [name: string, children: string[]][] = [
    [groups[0] ?? '', ['تک‌آهنگ‌ها', 'آلبوم‌ها', 'همکاری‌ها']],
    [groups[1] ?? '', years],
    [groups[2] ?? '', []],
    ['رادیو/تلویزیون', []],
    ['گفت‌وگوها', []],
    [emptyCategory, []],
  ];
  const categories: Category[] = [];
  const add = (name: string, parent = ''): Category => {
    const number = categories.length + 1;
    const category = {
      id: idOf('category', blog, number),
      name,
      parent,
      image:
        name === emptyCategory ? null : `/media/square-${((hash(blog) + number) % 12) + 1}.webp`,
      icon: null,
      color: colours[number % colours.length] ?? null,
      children: [] as string[],
    };
    categories.push(category);
    return category;
  };
  const tops = tree.map(([name]) => add(name));
  for (const [index, [, children]] of tree.entries()) {
    const top = tops[index] as Category;
    top.children = children.map((child) => add(child, top.id).id);
  }
  return categories;
}
