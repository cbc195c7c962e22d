/** The app's settings. Those from the environment are validated by the build; see .env.example. */
export const settings = {
  panelUrl: import.meta.env.VITE_PANEL_URL as string,
  /** Used only in panel URLs. It must never appear in a log, a message or a page. */
  appToken: import.meta.env.VITE_APP_TOKEN as string,
  appId: import.meta.env.VITE_APP_ID as string,
  vipRoleId: import.meta.env.VITE_VIP_ROLE_ID as string,
  storeUrl: import.meta.env.VITE_STORE_URL as string,
  secondStoreUrl: import.meta.env.VITE_SECOND_STORE_URL as string,
  appName: 'نارویل',
  /** The route of the home menu. */
  homePage: 'module/xn_28_291141383960_leucc9gwbe0c9x6c0a1brcf/main',
};
