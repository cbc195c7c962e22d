/*
 * Holds the buttons for writing a comment on a post and the list of its comments. Both buttons
 * take their handler from useWritePostComment, so they lead to the same route and use the same
 * sign-in text.
 */
import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { KivButtonCircle } from '@/components/button/KivButtonCircle';
import { useDesign } from '@/core/design/DesignContext';
import { routeOf } from '@/core/router/routeParse';
import { CommentList } from '@/features/comments/CommentList';
import { useWriteComment } from '@/features/comments/useWriteComment';
import { PostState, panelModule } from '../states';
import type { PostViewProps } from './postView';

const useWritePostComment = ({ blog, post }: PostViewProps) =>
  useWriteComment(routeOf('this', 'comment', post.id), blog.texts.signInToComment);

export function WriteCommentButton(view: PostViewProps) {
  return <KivButton onTap={useWritePostComment(view)}>{view.blog.texts.writeComment}</KivButton>;
}

/**
 * Does the same as WriteCommentButton, but passes the text as the label of a round icon button.
 */
export function WriteCommentFab(view: PostViewProps) {
  const { fab } = useDesign();
  const write = useWritePostComment(view);
  const label = view.blog.texts.writeComment;
  return <KivButtonCircle options={fab} label={label} icon={faPencil} size={64} onTap={write} />;
}

/**
 * Gets its controller by the same blog and id as PostPage, so the comments belong to the reply
 * that holds the post.
 */
export function PostComments({ blog, post }: PostViewProps) {
  // In a box of its own, because the gap of the layout around it would also split the list.
  return (
    <div>
      <CommentList
        module={panelModule(blog)}
        itemId={post.id}
        controller={PostState(blog, post.id)}
        listKey="commentOfPost"
      />
    </div>
  );
}
