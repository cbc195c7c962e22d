import type { SideMenuEntry } from '@/skeletons/SideMenuEntries';

/** The app's main sections, in the order of the side menu. */
export const sideMenuEntries: readonly SideMenuEntry[] = [
  ['خانه', 'icon/iconhn.svg', 'xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf'],
  ['سوتاریم ', 'icon/log2.svg', 'xn_vardenoy'],
  ['بیوگرافی', 'icon/iconbio.svg', 'xn_mgbb1a6d6a43cjgf'],
  ['فروشگاه', 'iconsh.svg', 'du_zuzi1ruva6vara84d'],
  ['تیرازان', 'icon/5.svg', 'xn_28_291932191309_leucc9gwbe0c9x6c0a1brcf'],
  ['اطلاع رسانی ', 'icon/iconet.svg', 'xn_btdab3do2at2i2a22n'],
  ['پشتیبانی ', 'icon/iconpo.svg', 'xn_ymcch3cvg9q0ud'],
  ['گالری', 'icon/icong.svg', 'xn_pmcnc1c3gdpc55hhjf'],
  ['حساب کاربری', 'icon/iconka.svg', 'xn_ymcds4a'],
  ['نظرسنجی', 'icon/iconpol.svg', 'xn_rgbjgs3ed35g'],
  ['بخش VIP', 'bio/9/KG1.svg', 'xn_28_29_bkicc9bwe0a8qybq1ahcf'],
  ['بوکمارک', 'icon/iconbm.svg', 'xn_mgbb2a8eo69cd'],
  ['درباره ما', 'icon/ho1.svg', 'xn_ymcbb8amc5nqa'],
];
