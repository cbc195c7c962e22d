/**
 * Loads each gallery page on demand; photo_page takes one argument.
 */
export const galleryPages = {
  main: { args: 0, view: () => import('./GalleryPage') },
  photo_page: { args: 1, view: () => import('./PhotoPage') },
};
