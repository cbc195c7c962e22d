import type { ReactNode } from 'react';
import { EmptyText } from '@/features/page/EmptyText';
import { PageStatus } from '@/features/page/PageStatus';
import type { GalleryState, Photo } from './galleryState';

interface GalleryStatusProps {
  state: GalleryState;
  children: (photos: Photo[]) => ReactNode;
}

/** Renders the photos once there are some; otherwise the loader, the error or the empty text. */
export function GalleryStatus({ state, children }: GalleryStatusProps) {
  return (
    <PageStatus state={state} errorText="خطا در اتصال به اینترنت">
      {({ images }) => (images.length > 0 ? children(images) : <EmptyText />)}
    </PageStatus>
  );
}
