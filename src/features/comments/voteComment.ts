import { generalUrl } from '@/core/api/panelUrl';
import { panelWrite, type WriteOutcome } from '@/core/api/panelWrite';
import type { Comment, CommentedItem } from './comment';
import { type CommentPlace, LikeDislikeController, type Vote } from './commentVotes';

const opposite = { like: 'dislike', dislike: 'like' } as const;
const toggle = {
  like: LikeDislikeController.likeComment,
  dislike: LikeDislikeController.disLikeComment,
};

export interface VotedComment extends CommentedItem {
  comment: Comment;
  /** The user's vote so far. */
  own: Record<Vote, boolean>;
  /** Replaces the comment in the loaded list. */
  onChange: (changed: Comment) => void;
}

/**
 * Casts a vote, or withdraws it if it was already cast. The counts and the stored vote change at
 * once and are rolled back if the panel doesn't accept it.
 */
export async function voteComment(voted: VotedComment, vote: Vote): Promise<WriteOutcome> {
  const { module, itemId, comment, own, onChange } = voted;
  const place: CommentPlace = [module.id, itemId, comment.id];
  const changed = withVote(voted, vote);
  const likeDislike = { comment_id: comment.id, like: -1, dislike: -1, [vote]: own[vote] ? -1 : 1 };
  let outcome: WriteOutcome = { stored: false };
  try {
    onChange(changed);
    await toggle[vote](...place);
    outcome = await panelWrite(generalUrl(module, 'comments/likeDislike'), { likeDislike });
    if (!outcome.stored) await toggle[own[opposite[vote]] ? opposite[vote] : vote](...place);
  } catch (error) {
    console.error("The vote can't be stored:", error);
  }
  // Even a stored vote: a refresh may have brought the old counts while it was on its way.
  onChange(outcome.stored ? changed : comment);
  return outcome;
}

function withVote({ comment, own }: VotedComment, vote: Vote): Comment {
  const other = opposite[vote];
  return {
    ...comment,
    [vote]: Math.max(0, comment[vote] + (own[vote] ? -1 : 1)),
    [other]: Math.max(0, comment[other] - (own[other] ? 1 : 0)),
  };
}
