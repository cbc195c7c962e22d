import { type SettingName, settingFaults } from './settings.schema';

const values = import.meta.env as unknown as Record<SettingName, string>;

const faults = settingFaults(values);
if (faults.length > 0) throw new Error(`Settings (see .env.example):\n${faults.join('\n')}`);

export const settings = {
  panelUrl: values.VITE_PANEL_URL,
  /** Goes into panel addresses only: never into a log, a message or a page. */
  appToken: values.VITE_APP_TOKEN,
  appId: values.VITE_APP_ID,
  vipRoleId: values.VITE_VIP_ROLE_ID,
  storeUrl: values.VITE_STORE_URL,
  appName: 'نارویل',
};
