/*
 * Ties the page names in an album's routes to their components. Each `view` is a dynamic import,
 * so a page's code is fetched when it is first needed.
 */
import type { ModuleInstance, ModulePages } from '@/core/router/moduleTemplate';

/**
 * `args` is the number of route arguments after the page name. `comment` takes one, the music id,
 * which its component reads as `args[0]`, so both have to change together.
 */
export const albumPages: ModulePages<ModuleInstance> = {
  main: { args: 0, view: () => import('./lists/HomePage') },
  structure2_all_tab: { args: 0, view: () => import('./lists/AllTabPage') },
  structure2_inner_tabs: { args: 2, view: () => import('./lists/CategoryTabPage') },
  all_musics: { args: 1, view: () => import('./lists/AllMusicsPage') },
  category: { args: 3, view: () => import('./lists/CategoryPage') },
  category_list: { args: 0, view: () => import('./lists/CategoryListPage') },
  sub_category_list: { args: 2, view: () => import('./lists/SubCategoryListPage') },
  search: { args: 0, view: () => import('./lists/SearchPage') },
  favorites: { args: 1, view: () => import('./favorites/FavoritesPage') },
  music: { args: 0, view: () => import('./player/MusicPage') },
  description: { args: 0, view: () => import('./player/DescriptionPage') },
  comment: { args: 1, view: () => import('./comments/CommentPage') },
  add_comment: { args: 1, view: () => import('./comments/WriteCommentPage') },
};
