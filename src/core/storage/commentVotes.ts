import { useBox } from './box';
import { boxes } from './records';

/** Where a comment stands: the module's panel id, the post, product or track, the comment's id. */
export type CommentPlace = [pageId: string, id: string, commentId: string];
type Vote = 'like' | 'dislike';

/** The user's own votes. The same vote once more takes it back; the other one replaces it. */
export const LikeDislikeController = {
  /** Tells whether the comment is liked now. */
  likeComment: (...place: CommentPlace): Promise<boolean> => toggle('like', place),
  /** Tells whether the comment is disliked now. */
  disLikeComment: (...place: CommentPlace): Promise<boolean> => toggle('dislike', place),
};

async function toggle(vote: Vote, place: CommentPlace): Promise<boolean> {
  const [pageId, id, commentId] = place;
  const none = { pageId, id, commentId, like: false, dislike: false };
  const now = await boxes.likeDislike.change(place.join('-'), (stored) => ({
    ...none,
    [vote]: !stored?.[vote],
  }));
  return now[vote];
}

/** For a list of comments: gives each one's vote. */
export function useCommentVotes(): (...place: CommentPlace) => Record<Vote, boolean> {
  const { records } = useBox(boxes.likeDislike);
  return (...place) => records.get(place.join('-')) ?? { like: false, dislike: false };
}
