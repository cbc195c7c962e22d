/*
 * Opens the video player as a view on the page stack, under a design derived from the caller's for
 * an opaque black surface. A dynamic import keeps the player's module out of the initial load.
 */
import { DesignContext } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { onSurface } from '@/core/design/surface';
import { lazyView } from '@/core/page/lazyView';
import { pageStack } from '@/core/router/kivRouter';
import type { SingleVideoPlayerProps } from './SingleVideoPlayer';

const SingleVideoPlayer = lazyView(() => import('./SingleVideoPlayer'));

/** Opens the full-screen player with the given design. */
export function openVideo(design: Design, video: SingleVideoPlayerProps): void {
  void pageStack.openView(
    <DesignContext value={onSurface(design, 0xff000000)}>
      <SingleVideoPlayer {...video} />
    </DesignContext>,
  );
}
