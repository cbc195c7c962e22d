import { KivButton } from '@/components/button/KivButton';
import { LongList } from '@/components/list/LongList';
import { ReachEnd } from '@/components/status/ReachEnd';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { useCommentVotes } from '@/core/storage/commentVotes';
import { blogState } from '../states';
import { CommentCard } from './CommentCard';
import styles from './Comments.module.css';
import type { PostViewProps } from './PostPage';
import { useWriteComment } from './useWriteComment';

export function WriteCommentButton({ blog, post }: PostViewProps) {
  return <KivButton onTap={useWriteComment(blog, post.id)}>{blog.texts.writeComment}</KivButton>;
}

/** The readers' comments, more of them as the last one comes near. */
export function CommentList({ blog, post }: PostViewProps) {
  const state = blogState.post(blog, post.id);
  const votesOf = useCommentVotes();
  return (
    <>
      <StateStatusBuilder controller={state}>
        {({ commentOfPost }) => (
          <LongList items={commentOfPost} className={styles.list}>
            {(comment) => (
              <CommentCard
                blog={blog}
                post={post.id}
                comment={comment}
                own={votesOf(blog.id, post.id, comment.id)}
              />
            )}
          </LongList>
        )}
      </StateStatusBuilder>
      <ReachEnd controller={state} />
    </>
  );
}
