/*
 * Shows the photos of a gallery in a full-page viewer, starting at the one that the route names.
 * It reads the same state as the gallery page, so the positions in that page's links match the
 * photos here.
 */
import { GalleryView } from '@/components/gallery/GalleryView';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useSubject } from '@/core/state/subject';
import { Parent } from '@/skeletons/Parent';
import { GalleryStatus } from './GalleryStatus';
import { galleryState, type Photo } from './galleryState';
import { PhotoActions } from './PhotoActions';
import { default_GalleryOnline_photo_page_structure1 } from './skeletons';

const title = 'گالری';

/** The photos one per screen. An argument that names no photo starts at the first. */
export default function PhotoPage({ instance, args: [start] }: PageProps) {
  const state = galleryState(instance);
  // Subscribes to the state, so the page drops its own bar as soon as photos arrive. No reply and
  // an empty list both count as no photos.
  const hasPhotos = Boolean(useSubject(state.subject).resData?.images.length);
  // Compares positions, not indexes. With an empty entry in between, "2" may find the photo at
  // index 1. Text that isn't a number becomes NaN, which equals nothing.
  const isStart = ({ position }: Photo) => position === Number(start);
  return (
    // The photos cover the page, and bring a bar of their own.
    <Parent
      skeleton={default_GalleryOnline_photo_page_structure1}
      title={title}
      bare={hasPhotos}
      sideMenu
    >
      <GalleryStatus state={state}>
        {(photos) => (
          <GalleryView
            title={title}
            photos={photos.map(withActions)}
            initialIndex={Math.max(photos.findIndex(isStart), 0)}
          />
        )}
      </GalleryStatus>
    </Parent>
  );
}

/**
 * The key gives each photo its own buttons, so a pending wallpaper isn't shown on another photo.
 */
const withActions = (photo: Photo) => ({
  image: photo.image,
  title: photo.title,
  text: photo.content,
  actions: <PhotoActions key={photo.position} photo={photo} />,
});
