import { prefetchable } from '@/core/page/prefetch';
import { pageStack } from '@/core/router/kivRouter';
import type { GalleryPhoto } from './GalleryView';

const loadView = prefetchable(() => import('./GalleryView'));

/** Opens the photo viewer as a page. Resolves when it closes. */
export async function openGallery(photos: GalleryPhoto[], initialIndex = 0): Promise<void> {
  const { GalleryView } = await loadView();
  await pageStack.openView(<GalleryView photos={photos} initialIndex={initialIndex} />);
}
