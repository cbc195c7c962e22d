import { panelUrl } from '@/core/api/panelUrl';
import { pagedBy } from '@/core/state/paging';
import { type SearchQuery, SearchState } from '@/features/search/searchState';
import type { Blog } from './record';
import { BlogCategoriesWithPostRes, BlogSearchRes } from './replies';
import { blogController, panelModule } from './states';

export const blogSearch = (blog: Blog) =>
  new SearchState(blog, {
    categories: {
      apiSetuper: {
        url: panelUrl(panelModule(blog), 'categoriesWithPosts'),
        schema: BlogCategoriesWithPostRes,
      },
      request: () => null,
    },
    results: (query) =>
      blogController(blog, BlogSearchRes, (page) => searchRequest(query(), page), {
        paging: pagedBy('posts'),
      }),
  });

const searchRequest = ({ text, category }: SearchQuery, page: number) => ({
  posts: { page, category, search: text },
});
