import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { blogs } from '@/catalogue/blogs';
import { directories } from '@/catalogue/directories';
import { loadMenu } from '@/catalogue/homeMenu';
import { type BlogPageKind, blogOf } from '@/modules/blog/record';
import { openApp, signIn } from './phone.ts';

interface ExpectedPage {
  route: string;
  /** Of the bar; the tab pages and the posts have none. */
  title?: string;
  /** A selector of what the panel's reply brings. */
  content: string;
}

/** A page of any blog, by its kind. The panel's ids read as kind, blog number, own number. */
function blogPages(directory: string, index: number): ExpectedPage[] {
  const blog = blogOf({ directory, id: '' }, blogs[directory] ?? { title: '' });
  const id = (letter: string) =>
    `${letter}${String(index + 1).padStart(3, '0')}${'1'.padStart(20, '0')}`;
  const ofCategory = `${id('c')}/AC||DC`;
  const { texts } = blog;
  const posts = 'button img';
  const pages: Record<BlogPageKind, [args: string, title: string | undefined, content: string]> = {
    main: ['', blog.title, posts],
    structure6_all_tab: ['', undefined, posts],
    structure6_inner_tabs: [`/${ofCategory}`, undefined, posts],
    category: [`/${ofCategory}`, 'AC/DC', posts],
    category_list: ['', texts.categories, '[class*=body] button'],
    sub_category_list: [`/${ofCategory}`, 'AC/DC', '[class*=body] button'],
    topic: ['', texts.topPosts, posts],
    last_post: ['', texts.latestPosts, posts],
    post: [`/${id('a')}`, undefined, 'article [data-body]'],
    search: ['', 'جستجو', 'input'],
    comment: [`/${id('a')}`, texts.writeComment, 'form textarea'],
  };
  return Object.entries(pages).map(([kind, [args, title, content]]) => ({
    route: `module/${directory}/${kind}${args}`,
    title,
    content,
  }));
}

async function menuPage(directory: string): Promise<ExpectedPage> {
  const { title } = await loadMenu(directory);
  return { route: `module/${directory}/main`, title, content: 'button img' };
}

/** Opens the page; gives what it lacks, if anything. */
async function look(phone: Page, page: ExpectedPage): Promise<string[]> {
  await phone.evaluate((route) => {
    location.hash = `/${route}`;
  }, page.route);
  // The last one that isn't hidden is the page on top.
  const isThere = ({ title, content }: ExpectedPage) => {
    const shown = [...document.querySelectorAll<HTMLElement>('#app > div')];
    const top = shown.findLast((entry) => entry.style.display !== 'none');
    const heading = top?.querySelector('header')?.querySelector('h1')?.textContent ?? undefined;
    return heading === title && Boolean(top?.querySelector(content));
  };
  const isTooWide = () =>
    [...document.querySelectorAll('[class*=body]')].some((body) => body.scrollWidth > innerWidth);
  const arrived = phone.waitForFunction(isThere, page, { timeout: 20_000 });
  return arrived.then(
    async () => ((await phone.evaluate(isTooWide)) ? [`${page.route}: wider than the phone`] : []),
    () => [`${page.route}: no page "${page.title ?? ''}" with ${page.content}`],
  );
}

const walks = 4;

test('every page of the catalogue opens with its title and its content', async () => {
  const menus = await Promise.all(Object.keys(directories.Menu).map(menuPage));
  const pages = [...menus, ...Object.keys(directories.Blog).flatMap(blogPages)];
  expect(pages).toHaveLength(47 + 979);
  const faults = Array.from({ length: walks }, async (_, walk) => {
    const phone = await openApp({ at: 'module/xn_ymcds4a/main' });
    await signIn(phone);
    const found: string[] = [];
    for (const page of pages.filter((_, index) => index % walks === walk))
      found.push(...(await look(phone, page)));
    return found;
  });
  expect((await Promise.all(faults)).flat()).toEqual([]);
}, 1_800_000);
