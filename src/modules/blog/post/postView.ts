import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';

export interface PostViewProps {
  blog: Blog;
  /** The list's copy of the post until the page's own reply arrives. */
  post: BlogPostRes;
}
