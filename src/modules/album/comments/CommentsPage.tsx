/*
 * Builds a comments page for one track straight on `Parent`, with its own refresh and floating
 * button. The music id from the route picks the controller, the list's item and the page for
 * writing.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { CommentList } from '@/features/comments/CommentList';
import { useWriteComment } from '@/features/comments/useWriteComment';
import { Parent } from '@/skeletons/Parent';
import { darkSkeleton } from '../skeletons';
import { CommentState, panelModule } from '../states';

export default function CommentsPage({ instance: album, args: [musicId = ''] }: PageProps) {
  // One controller serves both the refresh and the list. With two, a refresh could reload comments
  // that aren't on show.
  const state = CommentState(album, musicId);
  // This is a hook, so it has to run on every render and can't move into the button's handler.
  const write = useWriteComment(routeOf('this', 'add_comment', musicId));
  const writeButton = (
    <KivButton options={darkSkeleton.design.fab} icon={faPlus} onTap={write}>
      ایجاد نظر
    </KivButton>
  );
  return (
    <Parent
      skeleton={darkSkeleton}
      title="نظرات"
      onRefresh={() => state.getWithCurrentState()}
      floatingButton={writeButton}
    >
      <CommentList
        module={panelModule(album)}
        itemId={musicId}
        controller={state}
        listKey="commentOfMusic"
      />
    </Parent>
  );
}
