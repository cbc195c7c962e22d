import type * as v from 'valibot';
import { slideshowState } from '@/core/api/panelSlideshow';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { GlobalState } from '@/core/state/globalState';
import {
  ApiBlocStateController,
  type ControllerOptions,
  MultiApiBlocStateController,
  type Paging,
} from '@/core/state/stateController';
import { withAppend } from '@/core/state/withAppend';
import type { Blog, BlogPageKind } from './record';
import {
  BlogCategories,
  BlogHome,
  BlogOneCategory,
  type BlogPost,
  BlogPostPage,
  BlogPosts,
  BlogTopPosts,
} from './replies';
import { type BlogParts, blogRequest, pageSize } from './requests';

export const panelModule = ({ id }: ModuleInstance): PanelModule => ({ type: 'Blog', id });

/** The state of a blog's pages: made when a page is first opened, kept for as long as the app runs. */
export const blogState = {
  home: (blog: Blog) =>
    GlobalState.get(blog, 'main', () => {
      const limit = homePages[blog.layouts.home];
      // Strips show the first posts only; the others are on pages of their own.
      const paging = blog.layouts.home === 'strips' ? undefined : postPages<BlogHome>(limit);
      return blogController(blog, BlogHome, (page) => overview({ page, limit }), { paging });
    }),

  slideshow: (blog: Blog) =>
    GlobalState.get(blog, 'slideshow', () => slideshowState(panelModule(blog))),

  allPosts: (blog: Blog) =>
    GlobalState.get(blog, 'structure6_all_tab', () =>
      blogController(blog, BlogHome, (page) => overview({ page }), { paging: postPages() }),
    ),

  categoryTab: ofEach('structure6_inner_tabs', (blog, category) =>
    blogController(
      blog,
      BlogHome,
      (page) => ({
        overview: true,
        categoriesOf: category,
        category,
        posts: { page, category },
      }),
      { paging: postPages() },
    ),
  ),

  category: ofEach('category', (blog, category) =>
    blogController(
      blog,
      BlogOneCategory,
      (page) => ({ categoriesOf: category, category, posts: { page, category } }),
      { paging: postPages(), hasData: hasPosts },
    ),
  ),

  subCategoryList: ofEach('sub_category_list', (blog, categoriesOf) =>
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
        paging: postPages(),
        hasData: hasPosts,
      }),
    ),

  post: ofEach('post', (blog, post) =>
    blogController(blog, BlogPostPage, (comments) => ({ post, comments }), {
      paging: {
        size: pageSize,
        count: ({ commentOfPost }) => commentOfPost.length,
        join: (loaded, next) => ({
          ...loaded,
          commentOfPost: withAppend(loaded.commentOfPost, next.commentOfPost),
        }),
      },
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

/** A controller for each id: a page asks, pages and refreshes for its own, whatever else is open. */
function ofEach<Controller>(
  kind: BlogPageKind,
  create: (blog: Blog, id: string) => Controller,
): (blog: Blog, id: string) => Controller {
  return (blog, id) =>
    GlobalState.get(blog, kind, () => new MultiApiBlocStateController((id) => create(blog, id))).of(
      id,
    );
}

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

export const postPages = <Res extends { posts: BlogPost[] }>(size = pageSize): Paging<Res> => ({
  size,
  count: ({ posts }) => posts.length,
  join: (loaded, next) => ({ ...loaded, posts: withAppend(loaded.posts, next.posts) }),
});
