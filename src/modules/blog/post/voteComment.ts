import { ApiMan } from '@/core/api/apiMan';
import { generalUrl } from '@/core/api/panelUrl';
import { type CommentPlace, LikeDislikeController } from '@/core/storage/commentVotes';
import type { Blog } from '../record';
import { type BlogComment, BlogWrite } from '../replies';
import { blogState, panelModule } from '../states';

export type Vote = 'like' | 'dislike';

const opposite = { like: 'dislike', dislike: 'like' } as const;
const toggle = {
  like: LikeDislikeController.likeComment,
  dislike: LikeDislikeController.disLikeComment,
};

interface VoteOrder {
  blog: Blog;
  post: string;
  comment: BlogComment;
  vote: Vote;
  /** The user's vote so far. */
  own: Record<Vote, boolean>;
}

/**
 * Gives a vote, or takes it back if it was given. It shows at once; what the panel doesn't store
 * is undone, here and in the device's record. Tells whether it was stored.
 */
export async function voteComment({ blog, post, comment, vote, own }: VoteOrder): Promise<boolean> {
  const place: CommentPlace = [blog.id, post, comment.id];
  const other = opposite[vote];
  const change = { [vote]: own[vote] ? -1 : 1, [other]: own[other] ? -1 : 0 } as Counts;
  count(blog, post, comment.id, change);
  await toggle[vote](...place);
  if (await send(blog, comment.id, { like: -1, dislike: -1, [vote]: change[vote] })) return true;
  count(blog, post, comment.id, { like: -change.like, dislike: -change.dislike });
  await toggle[own[other] ? other : vote](...place);
  return false;
}

type Counts = Record<Vote, number>;

async function send(blog: Blog, comment_id: string, votes: Counts): Promise<boolean> {
  const url = generalUrl(panelModule(blog), 'comments/likeDislike');
  const { like, dislike } = votes;
  const body = { likeDislike: { comment_id, like, dislike } };
  const { resData } = await ApiMan.get({ url, schema: BlogWrite }, body);
  return resData !== undefined;
}

function count(blog: Blog, post: string, id: string, { like, dislike }: Counts): void {
  const state = blogState.post(blog, post);
  const { resData } = state;
  if (!resData) return;
  const commentOfPost = resData.commentOfPost.map((comment) =>
    comment.id === id
      ? {
          ...comment,
          like: Math.max(0, comment.like + like),
          dislike: Math.max(0, comment.dislike + dislike),
        }
      : comment,
  );
  state.change({ resData: { ...resData, commentOfPost } });
}
