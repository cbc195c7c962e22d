/*
 * Builds the records of the menus other than the home menu from compact tables. The hubs are
 * written out, while the table of groups yields two levels: a menu per group, whose tiles open its
 * performers, and a menu per performer, whose tiles open that performer's blogs. One row therefore
 * supplies both a performer's tile and the menu behind it, which keeps their titles and
 * directories in step. The ids come last, looked up by directory, so a new menu also needs an
 * entry in the table of directories.
 */
import type { MenuInstance, MenuTile } from '@/modules/menu/menuInstance';
import { theme_6 } from '@/skeletons/themes/theme_6';
import { blogs } from './blogs';
import { type DirectoryOf, directories } from './directories';

/**
 * The picture of a performer's tile depends only on the kind of blog it opens. The keys also
 * define BlogKind, so a kind added here becomes required in each performer's row.
 */
const blogIcons = { clips: 'icon/M3.svg', live: 'icon/LIVE5.svg' };

type BlogKind = keyof typeof blogIcons;

/**
 * A menu as the tables and the two functions below describe it. The id is left out because the
 * last step adds it to all menus alike.
 */
type Menu = Omit<MenuInstance, 'id'>;

/** A performer's menu, with the picture and title of its tile in the group menu. */
type Performer = readonly [
  directory: DirectoryOf<'Menu'>,
  /** The order of the keys is the order of the tiles. */
  blogs: Record<BlogKind, DirectoryOf<'Blog'>>,
  picture: string,
  title: string,
  overrides?: Partial<Menu>,
];

/**
 * The performers stand in for the tiles, which groupMenu derives from them. The other fields, such
 * as the grid and the slideshow's height, apply to the group's own menu and aren't passed down: a
 * performer's menu gets its own through the overrides in its row.
 */
type Group = Omit<Menu, 'tiles'> & { performers: Performer[] };

/**
 * The group menus with their performers. Names and pictures are samples: replace them here and in
 * public/assets/bio (SVG or WebP).
 */
// biome-ignore format: one performer per line
const groups: Group[] = [
  { directory: 'xn_28_2911093997272_0kvcc4hybe2c0xhd1a2bscf', title: 'گروه های پسر', grid: 'thirds', slideshowHeight: 215, performers: [
    ['xn_28_2912089451517_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_17', live: 'xn_btdayulk4pla27l_10' }, 'bio/9/BH1.svg', 'دیگر گروه ها پسر'],
    ['xn_28_291608853279_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_6', live: 'xn_ymcatrjj4nk93k_5' }, 'bio/damavand.svg', 'گروه دماوند'],
    ['xn_28_2911210405152_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_8', live: 'xn_ymcatrjj4nk93k_8' }, 'bio/alvand.svg', 'گروه الوند'],
    ['xn_28_2911165241840_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_9', live: 'xn_ymcatrjj4nk93k_9' }, 'bio/sabalan.svg', 'گروه سبلان'],
    ['xn_28_2911898699327_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_11', live: 'xn_ymcatrjj4nk93k_11' }, 'bio/sahand.svg', 'گروه سهند'],
    ['xn_28_291751261365_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_3', live: 'xn_ymcatrjj4nk93k_7' }, 'bio/taftan.svg', 'گروه تفتان'],
    ['xn_28_291468258959_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_7', live: 'xn_ymcatrjj4nk93k_13' }, 'bio/dena.svg', 'گروه دنا'],
    ['xn_28_291931901980_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_12', live: 'xn_ymcatrjj4nk93k_20' }, 'bio/alborz.svg', 'گروه البرز'],
    ['xn_28_291346356479_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_13', live: 'xn_btdayulk4pla27l_7' }, 'bio/zagros.svg', 'گروه زاگرس'],
    ['xn_28_291259049890_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_18', live: 'xn_ymcatrjj4nk93k_22' }, 'bio/binalud.svg', 'گروه بینالود'],
    ['xn_28_2911549462852_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_mgbb8f4t', live: 'xn_1650849145_18ml87a33c' }, 'bio/shirkuh.svg', 'گروه شیرکوه'],
    ['xn_28_2911046221976_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_16', live: 'xn_btdayulk4pla27l_6' }, 'bio/karkas.svg', 'گروه کرکس'],
    ['xn_28_2912133773443_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_4', live: 'xn_btdayulk4pla27l' }, 'bio/hezar.svg', 'گروه هزار'],
  ] },
  { directory: 'xn_28_2911505374478_0kvcc4hybe2c0xhd1a2bscf', title: 'گروه های دختر', grid: 'thirds', performers: [
    ['xn_28_29159651020_56scc4gvbe8b8w2cza0bqcf', { clips: 'xn_0tdk8gsacb38f8jdb_16', live: 'xn_btdayulk4pla27l_9' }, 'bio/9/BH1.svg', 'دیگر گروه ها دختر'],
    ['xn_28_291582790880_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb', live: 'xn_ymcaaxvkl4pgf50n' }, 'bio/nilufar.svg', 'گروه نیلوفر'],
    ['xn_28_2911125578419_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_3', live: 'xn_ymcaaxvkl4pgf50n_2' }, 'bio/laleh.svg', 'گروه لاله'],
    ['xn_28_291254047662_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_18', live: 'xn_btdayulk4pla27l_12' }, 'bio/narges.svg', 'گروه نرگس'],
    ['xn_28_2911722806800_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_15', live: 'xn_btdayulk4pla27l_8' }, 'bio/yas.svg', 'گروه یاس'],
    ['xn_28_2911035492056_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_10', live: 'xn_ymcatrjj4nk93k_10' }, 'bio/banafsheh.svg', 'گروه بنفشه'],
    ['xn_28_2911960810068_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_6', live: 'xn_ymcatrjj4nk93k_14' }, 'bio/shaghayegh.svg', 'گروه شقایق'],
    ['xn_28_291809249376_leucc9gwbe0c9x6c0a1brcf', { live: 'xn_11887833819_egom60bq7c', clips: 'xn_131123361_p2lk05a31c' }, 'bio/aftabgardan.svg', 'گروه آفتابگردان', { grid: 'icons' }],
    ['xn_28_291107416060_leucc9gwbe0c9x6c0a1brcf', { live: 'xn_12032033397_egom60bq7c', clips: 'xn_1229768062_18ml87a33c' }, 'bio/nastaran.svg', 'گروه نسترن', { grid: 'icons' }],
    ['xn_28_2911592954900_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_5', live: 'xn_ymcatrjj4nk93k_4' }, 'bio/orkideh.svg', 'گروه ارکیده'],
    ['xn_28_2911362372053_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb', live: 'xn_ymcatrjj4nk93k_3' }, 'bio/susan.svg', 'گروه سوسن'],
    ['xn_28_291827072287_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_4', live: 'xn_ymcatrjj4nk93k_2' }, 'bio/kowkab.svg', 'گروه کوکب'],
    ['xn_28_2911034661395_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_11143227423_egom60bq7c', live: 'xn_11809927677_egom60bq7c' }, 'bio/mikhak.svg', 'گروه میخک'],
    ['xn_28_291595295095_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_13', live: 'xn_ymcatrjj4nk93k_16' }, 'bio/babuneh.svg', 'گروه بابونه', { slide: 'bio/A1/YUPLA1.svg', slideshowHeight: 260 }],
    ['xn_28_291955870390_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_gnch9epcb68erjdb_2', live: 'xn_ymcatrjj4nk93k' }, 'bio/zanbagh.svg', 'گروه زنبق'],
    ['xn_28_2911665203801_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_14', live: 'xn_btdayulk4pla27l_4' }, 'bio/shabdar.svg', 'گروه شبدر'],
    ['xn_28_291527715231_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_8', live: 'xn_ymcatrjj4nk93k_17' }, 'bio/roz.svg', 'گروه رز'],
    ['xn_28_291318222953_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_2', live: 'xn_ymcatrjj4nk93k_6' }, 'bio/sonbol.svg', 'گروه سنبل'],
  ] },
  { directory: 'xn_28_291819434824_leucc9gwbe0c9x6c0a1brcf', title: 'سولو  Solo', grid: 'thirds', slideshowHeight: 215, performers: [
    ['xn_28_29158976474_56scc4gvbe8b8w2cza0bqcf', { clips: 'xn_gnch9epcb68erjdb_17', live: 'xn_btdayulk4pla27l_11' }, 'bio/9/BH1.svg', 'دیگر سولویست ها'],
    ['xn_28_291371780813_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_7', live: 'xn_btdayulk4pla27l_2' }, 'bio/nahid.svg', 'ناهید'],
    ['xn_28_2911467539486_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_10', live: 'xn_ymcatrjj4nk93k_19' }, 'bio/keyvan.svg', 'کیوان'],
    ['xn_28_2911211018486_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_9', live: 'xn_ymcatrjj4nk93k_18' }, 'bio/parvin.svg', 'پروین'],
    ['xn_28_2911403687173_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_15', live: 'xn_btdayulk4pla27l_5' }, 'bio/bahram.svg', 'بهرام'],
    ['xn_28_291651853727_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_14', live: 'xn_ymcatrjj4nk93k_21' }, 'bio/mahtab.svg', 'مهتاب'],
    ['xn_28_2911511193483_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_gnch9epcb68erjdb_12', live: 'xn_ymcatrjj4nk93k_15' }, 'bio/hormoz.svg', 'هرمز'],
    ['xn_28_291911137612_leucc9gwbe0c9x6c0a1brcf', { clips: 'xn_0tdk8gsacb38f8jdb_5', live: 'xn_ymcatrjj4nk93k_12' }, 'bio/khorshid.svg', 'خورشید'],
  ] },
  { directory: 'xn_28_2911002801924_0kvcc4hybe2c0xhd1a2bscf', title: 'مختلط', performers: [
    ['xn_28_2911478287858_0kvcc4hybe2c0xhd1a2bscf', { clips: 'xn_0tdk8gsacb38f8jdb_11', live: 'xn_btdayulk4pla27l_3' }, 'bio/rangin-kaman.svg', 'رنگین‌کمان'],
  ] },
];

/**
 * Menus whose tiles aren't derived from other records. The first one leads to the four group menus
 * and to the second one, by directories and titles that are repeated here by hand, so a change to
 * a group's directory or title has to be made in its tile as well.
 */
const hubs: Menu[] = [
  {
    directory: 'xn_28_291932191309_leucc9gwbe0c9x6c0a1brcf',
    title: 'تیرازان',
    grid: 'icons',
    tiles: [
      ['گروه های پسر', 'bio/9/KG1.svg', 'xn_28_2911093997272_0kvcc4hybe2c0xhd1a2bscf'],
      ['گروه های دختر', 'bio/9/KG1.svg', 'xn_28_2911505374478_0kvcc4hybe2c0xhd1a2bscf'],
      ['سولو  Solo', 'bio/9/KG1.svg', 'xn_28_291819434824_leucc9gwbe0c9x6c0a1brcf'],
      ['جشنواره و مراسم', 'bio/9/KG1.svg', 'xn_btdcv5acrc8oddple'],
      ['آلبوم موزیک', 'bio/9/KG1.svg', 'xn_omcs5b5ehbvd58g8k'],
      ['OST', 'bio/9/KG1.svg', 'ost'],
      ['مختلط', 'bio/9/KG1.svg', 'xn_28_2911002801924_0kvcc4hybe2c0xhd1a2bscf'],
      ['بخش VIP', 'bio/9/KG1.svg', 'xn_28_29_bkicc9bwe0a8qybq1ahcf'],
    ],
  },
  {
    directory: 'xn_28_29_bkicc9bwe0a8qybq1ahcf',
    title: 'بخش VIP',
    grid: 'icons',
    skeleton: theme_6,
    slideshowOverlap: 50,
    vipOnly: true,
    tiles: [
      ['موزیک ویدیو', 'bio/9/BH1.svg', 'xn_gnch9epcb68erjdb_20'],
      ['اجرای زنده', 'bio/9/BH1.svg', 'xn_ymcatrjj4nk93k_23'],
      ['کنسرت ها', 'bio/9/BH1.svg', 'xn_zmch1aj7il29e'],
      ['دیگر', 'bio/9/BH1.svg', 'xn_ugbe19awd'],
    ],
  },
];

/**
 * Takes the performers out, so that the record keeps only a menu's fields. The tiles follow the
 * order of the rows, but their parts are rearranged, because a row starts with the directory and a
 * tile ends with it: the row with 'bio/damavand.svg' becomes ['گروه دماوند', 'bio/damavand.svg',
 * 'xn_28_291608853279_leucc9gwbe0c9x6c0a1brcf'].
 */
function groupMenu({ performers, ...group }: Group): Menu {
  const tiles = performers.map(([to, , picture, title]): MenuTile => [title, picture, to]);
  return { ...group, tiles };
}

/** Each tile has the title of the blog that it opens. */
function performerMenu([directory, ownBlogs, , title, overrides]: Performer): Menu {
  // Object.entries returns such keys in the order in which they were written, so the two rows that
  // name "live" before "clips" show the live tile first. The cast restores the key type, which
  // Object.entries widens to string.
  const entries = Object.entries(ownBlogs) as [BlogKind, DirectoryOf<'Blog'>][];
  // For example, clips: 'xn_gnch9epcb68erjdb_6' gives a tile with 'icon/M3.svg' that opens this
  // blog. The lookup runs while the module loads, so a directory without a record in the blogs
  // would make the import itself fail, not just one menu.
  const tiles = entries.map(([kind, blog]): MenuTile => [blogs[blog].title, blogIcons[kind], blog]);
  // Spread last, so that an override wins over a derived field. { grid: 'icons' } only adds the
  // grid, and a row without overrides adds nothing, since spreading undefined has no effect. A
  // title given here would change the menu's own title but not its tile in the group, which
  // groupMenu reads from the row.
  return { directory, title, tiles, ...overrides };
}

/**
 * Typed with plain string keys so that the directory of any record can be looked up. One that
 * isn't in the table would get undefined as its id; the unit test that compares the menus with the
 * table fails in that case.
 */
const ids: Record<string, string> = directories.Menu;

/** All menus except the home menu. */
export const menus: MenuInstance[] = [
  ...hubs,
  ...groups.map(groupMenu),
  ...groups.flatMap(({ performers }) => performers.map(performerMenu)),
].map((menu) => ({ ...menu, id: ids[menu.directory] as string }));
