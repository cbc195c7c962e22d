/*
 * Implements `Device` for the packed app: file work comes from `phoneFiles`, and the rest goes to
 * Capacitor plugins, the app's own plugin or `launch`.
 */
import { Device as System } from '@capacitor/device';
import { Share } from '@capacitor/share';
import type { Device } from './device';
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
    // The copy is made outside the `try`, so a full disk rejects the call and `share.ts` can retry
    // without the picture.
    const files = picture && [await copyToCache(picture)];
    try {
      await Share.share({ text, title, files, dialogTitle: 'اشتراک گذاری' });
    } catch (error) {
      // The plugin reports a dismissed share sheet as an error.
      if (!/cancel/i.test(String(error))) throw error;
    }
    return 'shared';
  },

  openPaymentPage: launch,

  async setWallpaper(url) {
    await Phone.setWallpaper({ url });
    return true;
  },
};
