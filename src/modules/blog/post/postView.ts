import type { Blog } from '../record';
import type { BlogPost } from '../replies';

export interface PostViewProps {
  blog: Blog;
  /** From the list that it was opened from, until the panel has answered. */
  post: BlogPost;
}
