/** The controllers of a blog's pages. Each is created on first use. */
import type * as v from 'valibot';
import { slideshowState } from '@/core/api/panelSlideshow';
import { type PanelModule, panelUrl } from '@/core/api/panelUrl';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { perInstance } from '@/core/state/globalState';
import { pagedBy, pageSize } from '@/core/state/paging';
import { ApiBlocStateController, type ControllerOptions } from '@/core/state/stateController';
import type { Blog } from './record';
import {
  BlogCategoryListRes,
  BlogHomeRes,
  BlogLastPostRes,
  BlogOneCategoryPageRes,
  BlogPostPageRes,
  type BlogPostRes,
  BlogTopicRes,
} from './replies';
import { type BlogPostsReq, type BlogReq, toJson } from './requests';

/**
 * Works for any module instance, since the id is all it reads.
 */
export const panelModule = ({ id }: ModuleInstance): PanelModule => ({ type: 'Blog', id });

/**
 * Most controllers below are built here: they differ in the sections they request, the schema that
 * checks the reply and how they page. The result type is inferred from the schema, so hasData is
 * checked against it. The options can't replace the request, as their type admits only paging and
 * hasData.
 */
export function blogController<Res>(
  blog: Blog,
  schema: v.GenericSchema<unknown, Res>,
  request: (page: number) => BlogReq,
  options?: Pick<ControllerOptions<Res>, 'paging' | 'hasData'>,
) {
  const apiSetuper = { url: panelUrl(panelModule(blog), 'blogGeneral'), schema };
  return new ApiBlocStateController({
    apiSetuper,
    request: (page) => toJson(request(page)),
    ...options,
  });
}

/**
 * The empty text asks for the top-level categories. It must not become undefined, or toJson would
 * leave out both category sections.
 */
const homeRequest = (posts: BlogPostsReq): BlogReq => ({ overview: true, categoriesOf: '', posts });

/**
 * The id is used three times: as the parent of the sub-categories, as the category itself and as
 * the filter of the posts.
 */
const categoryRequest = (category: string, page: number): BlogReq => ({
  categoriesOf: category,
  category,
  posts: { page, category },
});

const homePageSizes = { strips: 10, list: pageSize, mosaic: 24 };

export const MainState = perInstance((blog: Blog) => {
  // The same limit goes to the request and to the paging, so both agree on the size of a page: a
  // mosaic home asks for 24 posts and pages by 24.
  const limit = homePageSizes[blog.layouts.home];
  // Strips show only the first posts and link to the full lists, so they don't page.
  const paging =
    blog.layouts.home === 'strips' ? undefined : pagedBy<'posts', BlogHomeRes>('posts', limit);
  return blogController(blog, BlogHomeRes, (page) => homeRequest({ page, limit }), { paging });
});

export const SlidesState = perInstance((blog: Blog) => slideshowState(panelModule(blog)));

export const AllPostsState = perInstance((blog: Blog) =>
  blogController(blog, BlogHomeRes, (page) => homeRequest({ page }), {
    paging: pagedBy('posts'),
  }),
);

/**
 * Adds the overview to the category's request, so the reply can be read with the home page's
 * schema.
 */
export const CategoryTabState = perInstance((blog: Blog, id: string) =>
  blogController(blog, BlogHomeRes, (page) => ({ overview: true, ...categoryRequest(id, page) }), {
    paging: pagedBy('posts'),
  }),
);

export const CategoryState = perInstance((blog: Blog, id: string) =>
  blogController(blog, BlogOneCategoryPageRes, (page) => categoryRequest(id, page), {
    paging: pagedBy('posts'),
    // Only posts count as data: a category with sub-categories but no posts is treated as empty.
    hasData: ({ posts }) => posts.length > 0,
  }),
);

/**
 * The request ignores the page number and there is no paging, so the list comes in one reply.
 */
const categoriesController = (blog: Blog, categoriesOf: string) =>
  blogController(blog, BlogCategoryListRes, () => ({ categoriesOf }));

export const SubCategoryListState = perInstance(categoriesController);

export const CategoryListState = perInstance((blog: Blog) => categoriesController(blog, ''));

/**
 * The schema requires the setting, so a reply that lacks it is an error and not an empty list.
 */
export const TopicState = perInstance((blog: Blog) =>
  blogController(blog, BlogTopicRes, () => ({ overview: true })),
);

/**
 * Sends the same request as AllPostsState, but its schema reads only the posts, so a reply without
 * the setting is accepted here.
 */
export const LastPostState = perInstance((blog: Blog) =>
  blogController(blog, BlogLastPostRes, (page) => homeRequest({ page }), {
    paging: pagedBy('posts'),
  }),
);

/**
 * The page number counts pages of comments; the post itself is requested again with each of them.
 * It has to start at 1, because toJson leaves out the comments for 0.
 */
export const PostState = perInstance((blog: Blog, post: string) =>
  blogController(blog, BlogPostPageRes, (commentPage) => ({ post, commentPage }), {
    paging: pagedBy('commentOfPost'),
    // A post without comments is complete.
    hasData: () => true,
  }),
);

/** Waits for the reply of a post's page, which is requested again if it has failed. */
export async function loadPost(blog: Blog, id: string): Promise<BlogPostRes> {
  const state = PostState(blog, id);
  // The promise is dropped because the outcome is read from the subject. The call must come before
  // the wait, which ends at the first status other than "loading".
  void state.getFirstWithLoading();
  const { resData } = await state.subject.until(({ status }) => status !== 'loading');
  // The wait also ends when the request fails, so missing data is what tells a failure apart. The
  // caller then gets a rejected promise.
  if (!resData) throw new Error("The post can't be loaded.");
  return resData.post;
}
