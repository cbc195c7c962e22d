import type { Color } from '@/core/design/design';
import { directories, type InstanceType } from './directories';

const black = 0xff000000;
const white = 0xffffffff;
const charcoal = 0xff2b2b2b;

/**
 * The background colours that aren't black: of a module type, of a page kind, or of one instance's
 * page. They repeat what the skeletons say, which load with the pages; a unit test compares the
 * two.
 */
const grounds: Record<string, Color> = {
  Menu: white,
  Shopping: white,
  VideoShop: white,
  'VideoShop/videos': charcoal,
  LoginRegister: white,
  AboutUs: white,
  IntroSlider: white,
  Polling: 0xff152242,
  'GalleryOnline/photo_page': white,
  'AlbumMusic/structure2_all_tab': white,
  'AlbumMusic/structure2_inner_tabs': white,
  'AlbumMusic/music': white,
  'AlbumMusic/description': white,
  'AlbumMusic/search': charcoal,
  'AlbumMusic/comment': charcoal,
  'AlbumMusic/add_comment': charcoal,
  'Blog/structure6_all_tab': white,
  'Blog/structure6_inner_tabs': white,
  'Blog/search': white,
  'xn_mgbb1a6d6a43cjgf/search': black,
  'xn_vardenoy/search': black,
  'xn_12032033397_egom60bq7c/comment': white,
  'xn_1229768062_18ml87a33c/comment': white,
  'xn_131123361_p2lk05a31c/comment': white,
  'xn_0tdk8gsacb38f8jdb_18/sub_category_list': white,
};

/** Returns a page's background colour before the page has loaded. */
export function groundOf(route = ''): Color {
  const [, directory = '', kind] = route.split('/');
  const types = Object.keys(directories) as InstanceType[];
  const type = types.find((name) => directory in directories[name]);
  return (
    grounds[`${directory}/${kind}`] ?? grounds[`${type}/${kind}`] ?? grounds[`${type}`] ?? black
  );
}
