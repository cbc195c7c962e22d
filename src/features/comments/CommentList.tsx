import type { ReactNode } from 'react';
import { LongList } from '@/components/list/LongList';
import { ReachEnd } from '@/components/status/ReachEnd';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { CommentCard } from './CommentCard';
import styles from './CommentList.module.css';
import type { Comment, CommentedItem } from './comment';
import { useCommentVotes } from './commentVotes';

interface CommentListProps<Key, Res> extends CommentedItem {
  controller: ApiBlocStateController<Res>;
  /** The key under which the reply holds the comments. */
  listKey: Key;
  /** Shown when there are no comments. */
  empty?: ReactNode;
  /** Leaves out the vote buttons. */
  readOnly?: boolean;
}

/** An item's comments with their votes. Loads the next page as the end comes into view. */
export function CommentList<Key extends string, Res extends Record<Key, Comment[]>>({
  controller,
  listKey,
  empty,
  readOnly,
  ...item
}: CommentListProps<Key, Res>) {
  const votesOf = useCommentVotes();
  const replace = (changed: Comment) =>
    controller.edit((resData) => {
      const comments = resData[listKey].map((each) => (each.id === changed.id ? changed : each));
      return { ...resData, [listKey]: comments };
    });
  const card = (comment: Comment) => {
    const own = votesOf(item.module.id, item.itemId, comment.id);
    return (
      <CommentCard {...item} comment={comment} own={own} onChange={replace} readOnly={readOnly} />
    );
  };
  const list = (comments: Comment[]) => (
    <LongList items={comments} className={styles.list}>
      {card}
    </LongList>
  );
  return (
    <>
      <StateStatusBuilder controller={controller}>
        {(resData) => (resData[listKey].length > 0 ? list(resData[listKey]) : empty)}
      </StateStatusBuilder>
      <ReachEnd controller={controller} />
    </>
  );
}
