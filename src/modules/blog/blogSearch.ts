/*
 * Builds the state of a blog's search from a category filter and a paged controller for the
 * results. Each call of blogSearch gives a new SearchState.
 */
import { panelUrl } from '@/core/api/panelUrl';
import { perInstance } from '@/core/state/globalState';
import { pagedBy } from '@/core/state/paging';
import { SearchFilter, type SearchQuery, SearchState } from '@/features/search/searchState';
import type { Blog } from './record';
import { BlogCategoriesWithPostRes, BlogSearchRes } from './replies';
import { blogController, panelModule } from './states';

/**
 * One filter per blog, shared by its searches, so a chosen category outlasts a visit. The request
 * has no body.
 */
const filterState = perInstance((blog: Blog) => {
  const url = panelUrl(panelModule(blog), 'categoriesWithPosts');
  const apiSetuper = { url, schema: BlogCategoriesWithPostRes };
  return new SearchFilter({ apiSetuper, request: () => null });
});

export const blogSearch = (blog: Blog) =>
  new SearchState(filterState(blog), (query) =>
    blogController(blog, BlogSearchRes, (page) => searchRequest(query(), page), {
      paging: pagedBy('posts'),
    }),
  );

const searchRequest = ({ text, category }: SearchQuery, page: number) => ({
  posts: { page, category, search: text },
});
