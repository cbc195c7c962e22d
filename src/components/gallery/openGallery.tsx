import { ahead } from '@/core/page/loadAhead';
import { pageStack } from '@/core/router/kivRouter';
import type { GalleryPhoto } from './GalleryView';

const loadView = ahead(() => import('./GalleryView'));

/** Shows photos over the whole screen, until the user goes back. */
export async function openGallery(photos: GalleryPhoto[], initialIndex = 0): Promise<void> {
  const { GalleryView } = await loadView();
  await pageStack.openView(<GalleryView photos={photos} initialIndex={initialIndex} />);
}
