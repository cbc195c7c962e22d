import type { Color } from '@/core/design/design';
import type { SkeletonName } from './designs';

/** What a skeleton gives the frame around its pages, beside the design of what stands in them. */
export interface Frame {
  barColor: Color;
  barElevation: number;
  /** The title stands at the start of the bar, not in its middle. */
  titleAtStart: boolean;
  backgroundColor: Color;
  backgroundPicture?: string;
  /** The block with the user's name at the top of the side menu. */
  menuHeaderColor: Color;
  /** Covers that block; the user's own picture is left out then. */
  menuHeaderPicture?: string;
  menuColor: Color;
}

const common: Frame = {
  barColor: 0xff048b9c,
  barElevation: 4,
  titleAtStart: false,
  backgroundColor: 0xff000000,
  menuHeaderColor: 0xff6434cb,
  menuColor: 0xffffffff,
};

const menu = { titleAtStart: true, backgroundPicture: 'assets/icon/bak1.svg' };
const sand = { menuHeaderColor: 0xe86a5fff, menuColor: 0xe3d0bf76 };
const sandOnWhite = { ...sand, barColor: 0xff553772, backgroundColor: 0xfffcfcfc };

const sandOnBlack = { ...sand, barColor: 0xffba292e, barElevation: 0 };

const frames: Partial<Record<SkeletonName, Partial<Frame>>> = {
  theme_6: { ...menu, titleAtStart: false, barColor: 0xff454f90 },
  theme_7: menu,
  theme_9: {
    barColor: 0xffba292e,
    barElevation: 0,
    titleAtStart: true,
    menuHeaderColor: 0xffffffff,
    menuHeaderPicture: 'assets/icon/micon.svg',
  },
  theme_10: { barColor: 0xed5a250e, barElevation: 0, backgroundColor: 0xff1f1b1b },
  theme_11: { ...menu, backgroundPicture: 'assets/icon/bak4.svg', menuHeaderColor: 0xff048b9c },
  theme_12: { barColor: 0xff454f90, backgroundColor: 0xfffcfcfc },
  theme_13: { menuHeaderColor: 0xff048b9c },
  theme_14: {},
  default_Blog_structure6_all_tab_structure1: { backgroundColor: 0xfffcfcfc },
  default_Blog_structure6_inner_tabs_structure1: { backgroundColor: 0xfffcfcfc },
  default_Blog_comment_structure1: sandOnWhite,
  default_Blog_comment_structure2: sandOnBlack,
  default_Blog_search_structure1: sandOnWhite,
  default_LoginRegister_block_structure1: sandOnWhite,
  default_LoginRegister_profile_structure1: sandOnWhite,
  default_LoginRegister_structure1: sandOnWhite,
  default_Blog_search_structure2: sandOnBlack,
};

export const frameOf = (skeleton: SkeletonName): Frame => ({ ...common, ...frames[skeleton] });
