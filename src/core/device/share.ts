import { device, type ShareOutcome } from './device';
import { fetchFile } from './fetchFile';
import { nameAt } from './fileName';

/** Longer than this the browser doesn't remember the tap, and refuses to open its sheet. */
const patience = 4000;

/** Shares a text with the app's logo. */
export const shareFile = (text: string): Promise<ShareOutcome> => share(drawLogo(), { text });

/** Shares a text with a picture from the network. */
export const shareOnlineFile = (url: string, text: string, title?: string): Promise<ShareOutcome> =>
  share(pictureAt(url), { text, title });

/** A picture that can't be had doesn't keep the text from being shared. */
async function share(
  coming: Promise<File>,
  shared: { text: string; title?: string },
): Promise<ShareOutcome> {
  const picture = await coming.catch((error) => {
    console.warn('Shared without its picture:', error);
    return undefined;
  });
  try {
    return await (await device()).share({ ...shared, picture });
  } catch (error) {
    console.error('Nothing could be shared:', error);
    return 'failed';
  }
}

async function pictureAt(url: string): Promise<File> {
  const picture = await (await fetchFile(url, AbortSignal.timeout(patience))).blob();
  return new File([picture], nameAt(url), { type: picture.type });
}

/** As a PNG: messengers don't show the SVG that the app has. */
async function drawLogo(): Promise<File> {
  const logo = new Image();
  logo.src = `${import.meta.env.BASE_URL}assets/icon/logo1.svg`;
  await logo.decode();
  const canvas = new OffscreenCanvas(512, 512);
  canvas.getContext('2d')?.drawImage(logo, 0, 0, 512, 512);
  return new File([await canvas.convertToBlob()], 'logo1.png', { type: 'image/png' });
}
