import { pageSize } from '@/core/state/paging';

export interface BlogPostsReq {
  page: number;
  limit?: number;
  /** Defaults to all categories. */
  category?: string;
  search?: string;
}

/** The sections that a page requests from "blogGeneral". */
export interface BlogReq {
  /** The top posts and the blog's settings. */
  overview?: boolean;
  /** The sub-categories of this category, or the top-level ones for an empty string. */
  categoriesOf?: string;
  category?: string;
  posts?: BlogPostsReq;
  post?: string;
  /** Which page of the post's comments. */
  commentPage?: number;
}

/** Returns the request body, with keys in the panel's order. Undefined sections aren't sent. */
export function toJson({ overview, categoriesOf, category, posts, post, commentPage }: BlogReq) {
  const withCategories = categoriesOf !== undefined;
  return {
    topicPost: overview && {},
    setting: overview && {},
    categoriesWithPosts: withCategories ? {} : undefined,
    categories: withCategories ? { parentCatId: categoriesOf } : undefined,
    oneCategory: category ? { catId: category } : undefined,
    posts: posts && postsToJson(posts),
    post: post ? { postId: post } : undefined,
    commentOfPost: commentPage && { page: commentPage, limit: pageSize, postId: post },
  };
}

const postsToJson = ({ page, limit = pageSize, category = '', search }: BlogPostsReq) => ({
  page,
  limit,
  catId: category,
  sort: { date: -1 },
  search: search ?? null,
});
