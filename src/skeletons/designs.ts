/*
 * Builds the full design of a named page skeleton from the few values in which it differs from
 * `defaultDesign`. `designOf` looks in a cache first; on a miss it merges the skeleton's
 * differences over the defaults and stores the result. The names in the table also form the
 * `SkeletonName` type, so a new entry there is enough to make a new name valid.
 */
import type { Design } from '@/core/design/design';
import { defaultDesign } from './defaultDesign';
import * as sets from './valueSets';

/** The page skeletons, each with what its look has other than the default one. */
const skeletons = {
  theme_13: sets.theme13,
  default: {},
  default_LoginRegister_structure1: {},
  default_LoginRegister_edit_profile_structure1: {},
  default_LoginRegister_activate_structure1: {},
  default_LoginRegister_block_structure1: {},
  default_LoginRegister_change_password_structure1: {},
  default_LoginRegister_forgot_password_structure1: {},
  default_LoginRegister_register_structure1: {},
  default_LoginRegister_send_activate_code_structure1: {},
  default_IntroSlider_structure2: {},
  default_GalleryOnline_photo_page_structure1: {},
  default_Shopping_comments_tab_structure1: {},
  default_VideoShop_comments_tab_structure1: {},
  default_VideoShop_downloads_list_str1_structure1: {},
  default_VideoShop_downloads_list_str2_structure1: {},
  default_VideoShop_factors_list_str1_structure1: {},
  default_VideoShop_factors_list_str2_structure1: {},
  theme_14: sets.theme14,
  theme_9: sets.theme9,
  theme_10: sets.theme10,
  theme_7: sets.theme7,
  theme_11: sets.theme11,
  theme_6: sets.theme6,
  theme_12: sets.theme12,
  default_AboutUs_structure3: sets.aboutUs,
  default_Blog_structure6_all_tab_structure1: sets.structure6,
  default_Blog_structure6_inner_tabs_structure1: sets.structure6,
  default_Blog_search_structure1: sets.blogSearch,
  default_Blog_search_structure2: sets.blogSearch2,
  default_Blog_comment_structure2: sets.blogComment,
  default_Blog_comment_structure1: sets.blogComment1,
  default_VideoShop_category_list_structure1: sets.videoShopList,
  default_VideoShop_sub_category_list_structure1: sets.videoShopList,
  default_VideoShop_product_desc_structure1: sets.productDescription,
  default_VideoShop_success_payment_structure1: sets.success,
  default_VideoShop_videos_structure1: sets.videos,
  default_AlbumMusic_description_structure1: sets.musicDescription,
  default_AlbumMusic_music_structure4: sets.music,
  default_Shopping_comment_structure1: sets.shopComment,
  default_LoginRegister_profile_structure1: sets.profile,
} satisfies Record<string, sets.Differences>;

export type SkeletonName = keyof typeof skeletons;

/**
 * Filled on demand and never emptied. Names that share one set of differences still get a record
 * each.
 */
const designs = new Map<SkeletonName, Design>();

/** The look of a page skeleton: the same record each time. */
export function designOf(skeleton: SkeletonName): Design {
  // Returning the stored object keeps its identity stable, so code that compares by reference sees
  // no change. Callers share it and must not modify it.
  const known = designs.get(skeleton);
  if (known) return known;
  const design = withDifferences(skeletons[skeleton]);
  designs.set(skeleton, design);
  return design;
}

/**
 * Merges two levels deep: the groups, then the values inside a group. An object nested deeper
 * replaces its default whole.
 */
function withDifferences(differences: sets.Differences): Design {
  // A group that is a plain string is taken as it is, since spreading it would give an object of
  // single characters. The cast to 'card' only satisfies the type checker; the real key is used at
  // run time.
  const groups = Object.entries(differences).map(([group, values]) => [
    group,
    typeof values === 'string' ? values : { ...defaultDesign[group as 'card'], ...values },
  ]);
  // With no differences, as for `default`, this is a new object whose groups are those of
  // `defaultDesign` itself.
  return { ...defaultDesign, ...Object.fromEntries(groups) };
}
