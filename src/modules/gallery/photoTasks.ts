import { device } from '@/core/device/device';
import { faultText } from '@/core/device/fault';
import { settings } from '@/settings';
import type { Photo } from './galleryState';

export const shareText = ({ title, content }: Photo): string =>
  [title, content, `اپلیکیشن ${settings.appName}`, settings.storeUrl].filter(Boolean).join('\n');

/** Resolves to the message for the user, once the photo is saved or has failed. */
export async function savePhoto(url: string): Promise<string> {
  try {
    await (await device()).savePicture(url);
    return 'تصویر در آلبوم ذخیره شد';
  } catch (error) {
    console.error("The photo can't be saved:", error);
    return faultText('تصویر ذخیره نشد.', error);
  }
}

/** Resolves to the message for the user. A browser can't set a wallpaper and saves the photo. */
export async function setAsWallpaper(url: string): Promise<string> {
  try {
    const isSet = await (await device()).setWallpaper(url);
    return isSet
      ? 'تصویر زمینه گوشی قرار گرفت'
      : 'تصویر ذخیره شد. آن را از گالری دستگاه تصویر زمینه کنید.';
  } catch (error) {
    console.error("The wallpaper can't be set:", error);
    return faultText('تصویر زمینه تغییر نکرد.', error);
  }
}
