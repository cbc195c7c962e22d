import { device } from '@/core/device/device';
import { downloadOf } from '@/core/device/downloader';
import { faultText } from '@/core/device/fault';
import { nameAt } from '@/core/device/fileName';
import { settings } from '@/settings';
import type { Photo } from './galleryState';

export const shareText = ({ title, content }: Photo): string =>
  [title, content, `اپلیکیشن ${settings.appName}`, settings.storeUrl].filter(Boolean).join('\n');

/** The download that saves a photo to the album. */
export function albumDownload({ image, title }: Photo) {
  const [stem = ''] = nameAt(image).split('.');
  // A download replaces an earlier one of its name, and two photos may both be called "1.jpg".
  const id = `${stem.slice(0, 60)}-${checksum(image)}`;
  const done = 'تصویر در آلبوم ذخیره شد';
  return downloadOf({ url: image, id, title: title || stem, toAlbum: true, done });
}

const checksum = (text: string): string =>
  [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 0).toString(36);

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
