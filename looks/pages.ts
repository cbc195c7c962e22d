import { readdir } from 'node:fs/promises';
import type { ExpectedPage } from '../e2e/expectedPage.ts';
import { blogs } from '../src/catalogue/blogs.ts';

const folder = new URL('../e2e/pages/', import.meta.url);

/** One blog for each look: most differ only in their texts. */
const sampleBlogs = [
  ...new Map(
    Object.entries(blogs).map(([blog, { title, texts, ...look }]) => [JSON.stringify(look), blog]),
  ).values(),
];

function isSample({ route }: ExpectedPage): boolean {
  const [, directory = ''] = route.split('/');
  return !Object.hasOwn(blogs, directory) || sampleBlogs.includes(directory);
}

/** Returns the catalogue's pages whose routes contain `wanted`; if it is empty, some of each kind. */
export async function choosePages(wanted: string): Promise<ExpectedPage[]> {
  const names = await readdir(folder);
  const lists = await Promise.all(names.map((name) => import(new URL(name, folder).href)));
  const pages: ExpectedPage[] = lists.flatMap((list) => list.default);
  return pages.filter(wanted ? ({ route }) => route.includes(wanted) : isSample);
}
