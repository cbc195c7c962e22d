/*
 * Maps each page kind of a blog to its number of route arguments and a loader that imports the
 * page when called. For example, sub_category_list takes 2, an id and a title.
 */
import type { ModulePages } from '@/core/router/moduleTemplate';
import type { Blog, BlogPageKind } from './record';

/**
 * The Record part makes the compiler demand an entry for each BlogPageKind.
 */
export const blogPages: ModulePages<Blog> & Record<BlogPageKind, unknown> = {
  main: { args: 0, view: () => import('./home/HomePage') },
  structure6_all_tab: { args: 0, view: () => import('./home/AllPostsPage') },
  structure6_inner_tabs: { args: 2, view: () => import('./home/CategoryTabPage') },
  category: { args: 2, view: () => import('./CategoryPage') },
  category_list: { args: 0, view: () => import('./CategoryListPage') },
  sub_category_list: { args: 2, view: () => import('./SubCategoryListPage') },
  topic: { args: 0, view: () => import('./TopicPage') },
  last_post: { args: 0, view: () => import('./LastPostPage') },
  post: { args: 1, view: () => import('./post/PostPage') },
  search: { args: 0, view: () => import('./SearchPage') },
  comment: { args: 1, view: () => import('./CommentPage') },
};
