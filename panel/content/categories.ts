import { idOf } from './ids.ts';

export interface Category {
  id: string;
  name: string;
  /** The id of the category above; the empty text at the top. */
  parent: string;
  image: string | null;
  icon: string | null;
  color: string | null;
  children: string[];
}

/** Nothing is ever filed here. */
export const emptyCategory = 'به‌زودی';

const colours = ['#FF8E44AD', '#FFE8505B', '#FF14B1AB', '#FFF9A826', null];

/** More than a category's page has room for. */
const years = ['۱۴۰۵', '۱۴۰۴', '۱۴۰۳', '۱۴۰۲', '۱۴۰۱', '۱۴۰۰'].map((year) => `سال ${year}`);

/** A blog files under its groups, two of them with sub-categories, and under a few rubrics. */
export function makeCategories(blog: number, groups: string[]): Category[] {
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
      image: number % 5 ? `/media/square-${((blog + number) % 12) + 1}.webp` : null,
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
