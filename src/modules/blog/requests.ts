import { pageSize } from '@/core/state/paging';

interface PostsPart {
  page: number;
  limit?: number;
  /** Without one: the posts of every category. */
  category?: string;
  search?: string;
}

/** The parts of a blog that a page wants. */
export interface BlogParts {
  /** The top posts and the blog's settings. */
  overview?: boolean;
  /** The categories below this one; the empty text stands for the top level. */
  categoriesOf?: string;
  category?: string;
  posts?: PostsPart;
  post?: string;
  /** The page of the post's comments. */
  comments?: number;
}

/** The body that names them, its keys in the panel's order. Parts that are not wanted are left out. */
export function blogRequest(parts: BlogParts) {
  const { overview, categoriesOf, category, posts, post, comments } = parts;
  const withCategories = categoriesOf !== undefined;
  return {
    topicPost: overview && {},
    setting: overview && {},
    categoriesWithPosts: withCategories ? {} : undefined,
    categories: withCategories ? { parentCatId: categoriesOf } : undefined,
    oneCategory: category ? { catId: category } : undefined,
    posts: posts && postsPart(posts),
    post: post ? { postId: post } : undefined,
    commentOfPost: comments && { page: comments, limit: pageSize, postId: post },
  };
}

const postsPart = ({ page, limit = pageSize, category = '', search }: PostsPart) => ({
  page,
  limit,
  catId: category,
  sort: { date: -1 },
  search: search ?? null,
});
