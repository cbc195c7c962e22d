/** The app's main sections, as the side menu of every page lists them: label, icon, directory. */
export const sideMenuEntries = [
  ['خانه', 'icon/iconhn', 'xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf'],
  ['سوتاریم ', 'icon/log2', 'xn_vardenoy'],
  ['بیوگرافی', 'icon/iconbio', 'xn_mgbb1a6d6a43cjgf'],
  ['فروشگاه', 'iconsh', 'du_zuzi1ruva6vara84d'],
  ['تیرازان', 'icon/5', 'xn_28_291932191309_leucc9gwbe0c9x6c0a1brcf'],
  ['اطلاع رسانی ', 'icon/iconet', 'xn_btdab3do2at2i2a22n'],
  ['پشتیبانی ', 'icon/iconpo', 'xn_ymcch3cvg9q0ud'],
  ['گالری', 'icon/icong', 'xn_pmcnc1c3gdpc55hhjf'],
  ['حساب کاربری', 'icon/iconka', 'xn_ymcds4a'],
  ['نظرسنجی', 'icon/iconpol', 'xn_rgbjgs3ed35g'],
  ['بخش VIP', 'bio/9/KG1', 'xn_28_29_bkicc9bwe0a8qybq1ahcf'],
  ['بوکمارک', 'icon/iconbm', 'xn_mgbb2a8eo69cd'],
  ['درباره ما', 'icon/ho1', 'xn_ymcbb8amc5nqa'],
] as const;
