/*
 * Sets up the shared form for commenting on a track, with a rating, and links it to that track's
 * comment page.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { AddCommentPage } from '@/features/comments/AddCommentPage';
import { addCommentSkeleton } from '../skeletons';
import { CommentState, panelModule } from '../states';

/**
 * `loadNew` must use the same album and music id as the comment page, whose list it brings up to
 * date.
 */
export default function WriteCommentPage({ instance: album, args: [musicId = ''] }: PageProps) {
  return (
    <AddCommentPage
      skeleton={addCommentSkeleton}
      module={panelModule(album)}
      itemId={musicId}
      itemRoute={routeOf('this', 'comment', musicId)}
      rating={{ idKey: 'musicId', title: 'امتیاز', missingText: 'امتیاز' }}
      loadNew={() => void CommentState(album, musicId).getNewEnd()}
    />
  );
}
