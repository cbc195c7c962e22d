import type { MenuInstance } from '@/modules/menu/menuInstance';
import { theme_11 } from '@/skeletons/themes/theme_11';
import { directories } from './directories';
import { sideMenuEntries } from './sideMenuEntries';

const directory = 'xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf';

/** The side menu's sections that appear on the home menu, in tile order. */
const order = [
  'xn_vardenoy',
  'xn_mgbb1a6d6a43cjgf',
  'xn_28_291932191309_leucc9gwbe0c9x6c0a1brcf',
  'du_zuzi1ruva6vara84d',
  'xn_pmcnc1c3gdpc55hhjf',
  'xn_ymcds4a',
  'xn_ymcch3cvg9q0ud',
  'xn_btdab3do2at2i2a22n',
  'xn_mgbb2a8eo69cd',
  'xn_rgbjgs3ed35g',
  'xn_ymcbb8amc5nqa',
];

/** The app's first page. Kept apart from the other menus so that start-up doesn't load them. */
export const homeMenu: MenuInstance = {
  directory,
  id: directories.Menu[directory],
  title: 'خانه',
  grid: 'launcher',
  skeleton: theme_11,
  tiles: order.flatMap((section) => sideMenuEntries.filter(([, , to]) => to === section)),
};

/** Returns a menu's record, loading the list of menus unless it is the home menu. */
export async function loadMenu(wanted: string): Promise<MenuInstance> {
  if (wanted === directory) return homeMenu;
  const { menus } = await import('./menus');
  return menus.find((menu) => menu.directory === wanted) as MenuInstance;
}
