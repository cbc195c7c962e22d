/*
 * Sends a comment on a post to the panel and reduces the outcome to a boolean. A missing resData
 * counts as not stored.
 */
import { ApiMan } from '@/core/api/apiMan';
import { generalUrl } from '@/core/api/panelUrl';
import type { Blog } from '../record';
import { BlogWrite } from '../replies';
import { panelModule } from '../states';

interface NewComment {
  name: string;
  comment: string;
  /**
   * A missing id is sent as null, because JSON would drop an undefined key.
   */
  userId?: string | null;
}

/** Tells whether the panel has stored it. */
export async function addComment(
  blog: Blog,
  post: string,
  { name, comment, userId = null }: NewComment,
): Promise<boolean> {
  const url = generalUrl(panelModule(blog), 'comments/add');
  const body = { comment: { refId: post, comment, username: name, userId } };
  const { resData } = await ApiMan.get({ url, schema: BlogWrite }, body);
  return resData !== undefined;
}
