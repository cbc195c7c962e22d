/*
 * Defines the photo page's skeleton with the shared sandOnWhite frame.
 */
import { sandOnWhite } from '@/skeletons/sharedValues';
import { defineSkeleton } from '@/skeletons/skeleton';

export const default_GalleryOnline_photo_page_structure1 = defineSkeleton({ frame: sandOnWhite });
