import { pageStack } from '@/core/router/kivRouter';
import type { GalleryPhoto } from './GalleryView';

/** Shows photos over the whole screen, until the user goes back. */
export async function openGallery(photos: GalleryPhoto[], initialIndex = 0): Promise<void> {
  const { GalleryView } = await import('./GalleryView');
  await pageStack.openView(<GalleryView photos={photos} initialIndex={initialIndex} />);
}
