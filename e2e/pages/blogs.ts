/*
 * Builds a stop for each page kind of each blog in the catalogue. Titles are taken from the blog's
 * own record through blogOf, so blogs with different wording share one table.
 */
import { blogs } from '@/catalogue/blogs';
import { type BlogPageKind, type BlogRecord, blogOf } from '@/modules/blog/record';
import { idOf } from '../../panel/content/ids.ts';
import type { ExpectedPage } from '../expectedPage.ts';

/** Returns one page of each kind for a blog. */
function blogPages([directory, record]: [string, BlogRecord]): ExpectedPage[] {
  const blog = blogOf({ directory, id: '' }, record);
  const post = idOf('post', directory, 1);
  const ofCategory = `${idOf('category', directory, 1)}/AC||DC`;
  const { texts } = blog;
  const posts = 'button img';
  // The key type demands an entry for each kind, so a new kind fails the type check until it is
  // added.
  const pages: Record<BlogPageKind, [args: string, title: string | undefined, content: string]> = {
    main: ['', blog.title, posts],
    structure6_all_tab: ['', undefined, posts],
    structure6_inner_tabs: [`/${ofCategory}`, undefined, posts],
    category: [`/${ofCategory}`, 'AC/DC', posts],
    category_list: ['', texts.categories, '[class*=body] button'],
    sub_category_list: [`/${ofCategory}`, 'AC/DC', '[class*=body] button'],
    topic: ['', texts.topPosts, posts],
    last_post: ['', texts.latestPosts, posts],
    post: [`/${post}`, undefined, 'article [data-body]'],
    search: ['', 'جستجو', 'input'],
    comment: [`/${post}`, texts.writeComment, 'form textarea'],
  };
  // Arguments bring their own leading slash, so a kind without any, such as search, ends right
  // after its name.
  return Object.entries(pages).map(([kind, [args, title, content]]) => ({
    route: `module/${directory}/${kind}${args}`,
    title,
    content,
  }));
}

export default Object.entries(blogs).flatMap(blogPages);
