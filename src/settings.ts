/** What the app is told from outside, see .env.example. The build has checked it. */
export const settings = {
  panelUrl: import.meta.env.VITE_PANEL_URL as string,
  /** Goes into panel addresses only: never into a log, a message or a page. */
  appToken: import.meta.env.VITE_APP_TOKEN as string,
  appId: import.meta.env.VITE_APP_ID as string,
  vipRoleId: import.meta.env.VITE_VIP_ROLE_ID as string,
  storeUrl: import.meta.env.VITE_STORE_URL as string,
  secondStoreUrl: import.meta.env.VITE_SECOND_STORE_URL as string,
  appName: 'نارویل',
  /** The route of the home menu. */
  homePage: 'module/xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf/main',
};
