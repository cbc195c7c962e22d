import { blogs } from '@/catalogue/blogs';
import { directories } from '@/catalogue/directories';
import { type BlogPageKind, blogOf } from '@/modules/blog/record';
import type { ExpectedPage } from '../expectedPage.ts';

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

export default Object.keys(directories.Blog).flatMap(blogPages);
