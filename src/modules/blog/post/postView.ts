import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';

/** For what a post's page shows before any data has arrived. */
export interface PostPageProps {
  blog: Blog;
  id: string;
}

export interface PostViewProps {
  blog: Blog;
  /** The list's copy of the post until the page's own reply arrives. */
  post: BlogPostRes;
}
