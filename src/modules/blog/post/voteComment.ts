/*
 * Stores a vote on a comment in two places, the device's record and the panel, and shows the
 * result before either has answered. The path is: show the new counts, toggle the record, send,
 * and on failure put the old comment back.
 */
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
  const change = own[vote] ? -1 : 1;
  // A copy, so that the untouched comment is still there for the undo. The floor keeps a count of
  // 0 from becoming -1 when a vote is taken back.
  const voted = { ...comment, [vote]: Math.max(0, comment[vote] + change) };
  // Switching sides moves both counts: from 3 likes and 1 dislike, a new like gives 4 and 0.
  if (own[other]) voted[other] = Math.max(0, comment[other] - 1);
  try {
    showComment(blog, post, voted);
    await toggle[vote](...place);
    // The computed key comes last and replaces its -1: a new like sends like 1 and dislike -1, a
    // withdrawn one sends -1 for both.
    if (await send(blog, { comment_id: comment.id, like: -1, dislike: -1, [vote]: change })) {
      return true;
    }
    // If the vote had replaced the opposite one, that one is toggled back; otherwise the same
    // toggle is repeated.
    await toggle[own[other] ? other : vote](...place);
  } catch (error) {
    console.error('The vote is not kept:', error);
  }
  showComment(blog, post, comment);
  return false;
}

async function send(blog: Blog, likeDislike: object): Promise<boolean> {
  const url = generalUrl(panelModule(blog), 'comments/likeDislike');
  const { resData } = await ApiMan.get({ url, schema: BlogWrite }, { likeDislike });
  return resData !== undefined;
}

function showComment(blog: Blog, post: string, changed: BlogComment): void {
  const state = blogState.post(blog, post);
  const { resData } = state;
  // Without a loaded post page there is no list to update.
  if (!resData) return;
  const commentOfPost = resData.commentOfPost.map((comment) =>
    comment.id === changed.id ? changed : comment,
  );
  state.change({ resData: { ...resData, commentOfPost } });
}
