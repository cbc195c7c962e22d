import { Device as System } from '@capacitor/device';
import { Share } from '@capacitor/share';
import { settings } from '@/settings';
import type { Device } from './device';
import { nameAt } from './fileName';
import { launch } from './launcher';
import { copyToCache, phoneFiles } from './phoneFiles';
import { Phone } from './phonePlugin';

/** The Android implementation. */
export const phone: Device = {
  ...phoneFiles,

  async id() {
    return (await System.getId()).identifier;
  },

  async share({ text, title, picture }) {
    const files = picture && [await copyToCache(picture)];
    try {
      await Share.share({ text, title, files });
    } catch (error) {
      // The plugin reports a dismissed share sheet as an error.
      if (!/cancel/i.test(String(error))) throw error;
    }
    return 'shared';
  },

  openPaymentPage: launch,

  async savePicture(url) {
    await phone.allowSaving();
    await Phone.savePicture({ url, name: nameAt(url), folder: settings.appName });
  },

  async setWallpaper(url) {
    await Phone.setWallpaper({ url });
    return true;
  },
};
