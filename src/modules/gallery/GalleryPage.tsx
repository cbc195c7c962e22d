/*
 * Shows the gallery's photos as a slideshow whose slides link to the photo page. GalleryStatus
 * covers loading, failure and an empty gallery, so the slideshow is built only from at least one
 * photo.
 */
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import type { PageProps } from '@/core/router/moduleTemplate';
import { usePreparedPages } from '@/features/page/usePreparedPages';
import { Parent } from '@/skeletons/Parent';
import { theme_13 } from '@/skeletons/themes/theme_13';
import styles from './GalleryPage.module.css';
import { GalleryStatus } from './GalleryStatus';
import { galleryState, type Photo } from './galleryState';

const nextPages = ['photo_page'];

/**
 * Links by the photo's position in the reply, not by its slide index: after a skipped empty entry,
 * the photo at position 2 is slide 1 but links to "this/photo_page/2".
 */
const slideOf = ({ image, title, position }: Photo) => ({
  image,
  name: title,
  link: `this/photo_page/${position}`,
});

export default function GalleryPage({ instance }: PageProps) {
  usePreparedPages(instance, nextPages);
  return (
    <Parent skeleton={theme_13} title="گالری">
      <GalleryStatus state={galleryState(instance)}>
        {(photos) => (
          <div className={styles.carousel}>
            <KivSlideshow slides={photos.map(slideOf)} height="80cqb" peek autoPlay={false} />
          </div>
        )}
      </GalleryStatus>
    </Parent>
  );
}
