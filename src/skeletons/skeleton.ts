import type { Color, Design } from '@/core/design/design';
import { onSurface } from '@/core/design/surface';
import { defaultDesign } from './defaultDesign';

/** The look of the scaffold around a page: app bar, background and side menu. */
export interface Frame {
  barColor: Color;
  barElevation: number;
  /** Aligns the title to the start of the bar instead of centring it. */
  titleAtStart: boolean;
  backgroundColor: Color;
  backgroundPicture?: string;
  /** The block with the user's name at the top of the side menu. */
  menuHeaderColor: Color;
  /** Covers that block and replaces the user's picture. */
  menuHeaderPicture?: string;
  menuColor: Color;
}

/** The whole look of a page: its frame, and the design of the components inside it. */
export interface Skeleton {
  design: Design;
  frame: Frame;
}

/** The values in which a design differs from `defaultDesign`, by group. */
export type DesignDifferences = { [Group in keyof Design]?: Partial<Design[Group]> };

interface SkeletonDifferences {
  design?: DesignDifferences;
  frame?: Partial<Frame>;
}

const defaultFrame: Frame = {
  barColor: 0xff048b9c,
  barElevation: 4,
  titleAtStart: false,
  backgroundColor: 0xff000000,
  menuHeaderColor: 0xff6434cb,
  menuColor: 0xffffffff,
};

/** Builds a skeleton from what differs from the defaults. */
export function defineSkeleton({ design = {}, frame }: SkeletonDifferences): Skeleton {
  const groups = Object.entries(design).map(([group, values]) => [
    group,
    typeof values === 'string' ? values : { ...defaultDesign[group as 'card'], ...values },
  ]);
  const fullFrame = { ...defaultFrame, ...frame };
  // The background pictures are all pale, and take a moment to load.
  if (fullFrame.backgroundPicture) fullFrame.backgroundColor = 0xffffffff;
  const ownDesign = { ...defaultDesign, ...Object.fromEntries(groups) };
  return {
    design: onSurface(ownDesign, fullFrame.backgroundColor),
    frame: fullFrame,
  };
}
