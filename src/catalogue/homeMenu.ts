import type { MenuInstance } from '@/modules/menu/menuInstance';
import { directories } from './directories';

const directory = 'xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf';

/** The first page that anyone sees. It stands alone, so that the start doesn't load the others. */
export const homeMenu: MenuInstance = {
  directory,
  id: directories.Menu[directory],
  title: 'خانه',
  grid: 'thirds',
  skeleton: 'theme_11',
  tiles: [
    ['سوتاریم ', 'icon/log2.svg', 'xn_vardenoy'],
    ['بیوگرافی', 'icon/iconbio.svg', 'xn_mgbb1a6d6a43cjgf'],
    ['تیرازان', 'icon/5.svg', 'xn_28_291932191309_leucc9gwbe0c9x6c0a1brcf'],
    ['فروشگاه', 'iconsh.svg', 'du_zuzi1ruva6vara84d'],
    ['گالری', 'icon/icong.svg', 'xn_pmcnc1c3gdpc55hhjf'],
    ['حساب کاربری', 'icon/iconka.svg', 'xn_ymcds4a'],
    ['پشتیبانی ', 'icon/iconpo.svg', 'xn_ymcch3cvg9q0ud'],
    ['اطلاع رسانی ', 'icon/iconet.svg', 'xn_btdab3do2at2i2a22n'],
    ['بوکمارک', 'icon/iconbm.svg', 'xn_mgbb2a8eo69cd'],
    ['نظرسنجی', 'icon/iconpol.svg', 'xn_rgbjgs3ed35g'],
    ['درباره ما', 'icon/ho1.svg', 'xn_ymcbb8amc5nqa'],
  ],
};

/** The record of any menu; only the home menu's is at hand from the start. */
export async function loadMenu(of: string): Promise<MenuInstance> {
  if (of === directory) return homeMenu;
  const { menus } = await import('./menus');
  return menus.find((menu) => menu.directory === of) as MenuInstance;
}
