import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Skeleton } from '@/skeletons/skeleton';

/** The picture is a path inside "assets/". A tap opens the directory's main page. */
export type MenuTile = readonly [title: string, picture: string, directory: string];

export interface MenuInstance extends ModuleInstance {
  title: string;
  tiles: readonly MenuTile[];
  /** Two picture tiles per row (the default), three, or two icon tiles ordered left to right. */
  grid?: 'pairs' | 'thirds' | 'icons';
  /** Defaults to `theme_7`. */
  skeleton?: Skeleton;
  slideshowHeight?: number;
  /** A path inside "assets/"; this picture replaces the panel's slideshow. */
  slide?: string;
}
