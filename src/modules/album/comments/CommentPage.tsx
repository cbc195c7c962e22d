/*
 * Shows the comments on one track with a button for writing another. The page frame and the list
 * get the same controller, so they work on the same comments.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { CommentList } from '@/features/comments/CommentList';
import { CommentsPage, CreateCommentButton } from '@/features/comments/CommentsPage';
import { darkSkeleton as skeleton } from '../skeletons';
import { CommentState, panelModule } from '../states';

export default function CommentPage({ instance: album, args: [musicId = ''] }: PageProps) {
  const state = CommentState(album, musicId);
  // The music id goes on to the writing page, which needs it to save the comment under the right
  // track.
  const route = routeOf('this', 'add_comment', musicId);
  const create = <CreateCommentButton route={route} options={skeleton.design.fab} />;
  return (
    <CommentsPage skeleton={skeleton} title="نظرات" controller={state} floatingButton={create}>
      <CommentList
        module={panelModule(album)}
        itemId={musicId}
        controller={state}
        listKey="commentOfMusic"
      />
    </CommentsPage>
  );
}
