import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Skeleton } from '@/skeletons/skeleton';

/** The picture is a path inside "assets/". A tap opens the directory's main page. */
export type MenuTile = readonly [title: string, picture: string, directory: string];

export interface MenuInstance extends ModuleInstance {
  title: string;
  tiles: readonly MenuTile[];
  /**
   * Two (the default) or three picture cards per row, three bare icons, or two cards with a small
   * icon, ordered left to right.
   */
  grid?: 'pairs' | 'thirds' | 'launcher' | 'icons';
  /** Defaults to `theme_7`. */
  skeleton?: Skeleton;
  slideshowHeight?: number;
  /** How many pixels of the panel's slideshow the tiles cover. */
  slideshowOverlap?: number;
  /** A path inside "assets/"; this picture replaces the panel's slideshow. */
  slide?: string;
}
