import type * as v from 'valibot';
import { slideshowState } from '@/core/api/panelSlideshow';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { GlobalState } from '@/core/state/globalState';
import { ofEach } from '@/core/state/ofEach';
import { pagedBy, pageSize } from '@/core/state/paging';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import type { Blog } from './record';
import {
  BlogCategories,
  BlogHome,
  BlogOneCategory,
  BlogPostPage,
  BlogPosts,
  BlogTopPosts,
} from './replies';
import { type BlogParts, blogRequest } from './requests';

export const panelModule = ({ id }: ModuleInstance): PanelModule => ({ type: 'Blog', id });

/** The state of a blog's pages: made when a page is first opened, kept for as long as the app runs. */
export const blogState = {
  home: (blog: Blog) =>
    GlobalState.get(blog, 'main', () => {
      const limit = homePages[blog.layouts.home];
      // Strips show the first posts only; the others are on pages of their own.
      const paging =
        blog.layouts.home === 'strips' ? undefined : pagedBy<'posts', BlogHome>('posts', limit);
      return blogController(blog, BlogHome, (page) => overview({ page, limit }), { paging });
    }),

  slideshow: (blog: Blog) =>
    GlobalState.get(blog, 'slideshow', () => slideshowState(panelModule(blog))),

  allPosts: (blog: Blog) =>
    GlobalState.get(blog, 'structure6_all_tab', () =>
      blogController(blog, BlogHome, (page) => overview({ page }), { paging: pagedBy('posts') }),
    ),

  categoryTab: ofEach('structure6_inner_tabs', (blog: Blog, category) =>
    blogController(
      blog,
      BlogHome,
      (page) => ({
        overview: true,
        categoriesOf: category,
        category,
        posts: { page, category },
      }),
      { paging: pagedBy('posts') },
    ),
  ),

  category: ofEach('category', (blog: Blog, category) =>
    blogController(
      blog,
      BlogOneCategory,
      (page) => ({ categoriesOf: category, category, posts: { page, category } }),
      { paging: pagedBy('posts'), hasData: hasPosts },
    ),
  ),

  subCategoryList: ofEach('sub_category_list', (blog: Blog, categoriesOf) =>
    blogController(blog, BlogCategories, () => ({ categoriesOf }), { hasData: hasCategories }),
  ),

  categoryList: (blog: Blog) =>
    GlobalState.get(blog, 'category_list', () =>
      blogController(blog, BlogCategories, () => ({ categoriesOf: '' }), {
        hasData: hasCategories,
      }),
    ),

  topPosts: (blog: Blog) =>
    GlobalState.get(blog, 'topic', () =>
      blogController(blog, BlogTopPosts, () => ({ overview: true }), {
        hasData: ({ topicPost }) => topicPost.length > 0,
      }),
    ),

  latestPosts: (blog: Blog) =>
    GlobalState.get(blog, 'last_post', () =>
      blogController(blog, BlogPosts, (page) => overview({ page }), {
        paging: pagedBy('posts'),
        hasData: hasPosts,
      }),
    ),

  post: ofEach('post', (blog: Blog, post) =>
    blogController(blog, BlogPostPage, (comments) => ({ post, comments }), {
      paging: pagedBy('commentOfPost'),
    }),
  ),
};

const hasPosts = ({ posts }: { posts: unknown[] }) => posts.length > 0;
const hasCategories = ({ categories }: { categories: unknown[] }) => categories.length > 0;

const homePages = { strips: 10, list: pageSize, mosaic: 24 };

const overview = (posts: BlogParts['posts']): BlogParts => ({
  overview: true,
  categoriesOf: '',
  posts,
});

export function blogController<Res>(
  blog: Blog,
  schema: v.GenericSchema<unknown, Res>,
  parts: (page: number) => BlogParts,
  rules?: Pick<ControllerOptions<Res>, 'paging' | 'hasData'>,
) {
  const apiSetuper = { url: panelUrl(panelModule(blog), 'blogGeneral'), schema };
  const request = (page: number) => blogRequest(parts(page));
  return new ApiBlocStateController({ apiSetuper, request, ...rules });
}
