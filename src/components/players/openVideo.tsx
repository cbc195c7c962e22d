import { DesignContext } from '@/core/design/DesignContext';
import type { Design } from '@/core/design/design';
import { lazyView } from '@/core/page/lazyView';
import { pageStack } from '@/core/router/kivRouter';
import type { SingleVideoPlayerProps } from './SingleVideoPlayer';

const SingleVideoPlayer = lazyView(() => import('./SingleVideoPlayer'));

/** Opens the full-screen player with the given design. */
export function openVideo(design: Design, video: SingleVideoPlayerProps): void {
  void pageStack.openView(
    <DesignContext value={design}>
      <SingleVideoPlayer {...video} />
    </DesignContext>,
  );
}
