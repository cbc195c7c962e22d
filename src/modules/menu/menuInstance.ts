import type { ModuleInstance } from '@/core/router/moduleTemplate';
import type { Skeleton } from '@/skeletons/skeleton';

/** The picture is a file below "assets/"; a tap opens the main page of the directory. */
export type MenuTile = readonly [title: string, picture: string, directory: string];

export interface MenuInstance extends ModuleInstance {
  title: string;
  tiles: readonly MenuTile[];
  /** Two tiles in a row, three, or two small emblems that run from left to right. */
  grid?: 'pairs' | 'thirds' | 'emblems';
  /** The design of the page, if it isn't that of most menus. */
  skeleton?: Skeleton;
  slideshowHeight?: number;
  /** A picture below "assets/" in the place of the panel's slideshow. */
  slide?: string;
}
