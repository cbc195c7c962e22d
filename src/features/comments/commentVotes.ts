import * as v from 'valibot';
import { flag, text } from '@/core/api/fields';
import { Box, useBox } from '@/core/storage/box';

const LikeDislike = v.object({
  pageId: text,
  id: text,
  commentId: text,
  like: flag,
  dislike: flag,
});

export const likeDislikeBox = new Box('LikeDislike', LikeDislike);

/** Identifies a comment: the module's panel id, the post, product or track, the comment's id. */
export type CommentPlace = [pageId: string, id: string, commentId: string];
export type Vote = 'like' | 'dislike';

/** The user's own votes. Repeating a vote withdraws it; the opposite vote replaces it. */
export const LikeDislikeController = {
  /** Returns whether the comment is liked now. */
  likeComment: (...place: CommentPlace): Promise<boolean> => toggle('like', place),
  /** Returns whether the comment is disliked now. */
  disLikeComment: (...place: CommentPlace): Promise<boolean> => toggle('dislike', place),
};

async function toggle(vote: Vote, place: CommentPlace): Promise<boolean> {
  const [pageId, id, commentId] = place;
  const none = { pageId, id, commentId, like: false, dislike: false };
  const now = await likeDislikeBox.change(place.join('-'), (stored) => ({
    ...none,
    [vote]: !stored?.[vote],
  }));
  return now[vote];
}

/** Returns a lookup of the user's vote on a comment, and re-renders when any vote changes. */
export function useCommentVotes(): (...place: CommentPlace) => Record<Vote, boolean> {
  const { records } = useBox(likeDislikeBox);
  return (...place) => records.get(place.join('-')) ?? { like: false, dislike: false };
}
