import { panelUrl } from '@/core/api/panelUrl';
import { pagedBy } from '@/core/state/paging';
import { type SearchQuery, SearchState } from '@/features/search/searchState';
import type { Blog } from './record';
import { BlogFilter, BlogPosts } from './replies';
import { blogController, panelModule } from './states';

export const blogSearch = (blog: Blog) =>
  new SearchState(blog, {
    categories: {
      apiSetuper: { url: panelUrl(panelModule(blog), 'categoriesWithPosts'), schema: BlogFilter },
      request: () => null,
    },
    results: (query) =>
      blogController(blog, BlogPosts, (page) => partsOf(query(), page), {
        paging: pagedBy('posts'),
      }),
  });

const partsOf = ({ text, category }: SearchQuery, page: number) => ({
  posts: { page, category, search: text },
});
