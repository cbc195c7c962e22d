import { device, type ShareOutcome } from './device';
import { fetchFile } from './fetchFile';
import { nameAt } from './fileName';

/** After this long the tap's user activation expires and the browser refuses to share. */
const pictureTimeoutMs = 4000;

/** Shares a text with the app's logo. */
export const shareFile = (text: string): Promise<ShareOutcome> => share(logoAsPng(), { text });

/** Shares a text with a picture from the network. */
export const shareOnlineFile = (url: string, text: string, title?: string): Promise<ShareOutcome> =>
  share(pictureAt(url), { text, title });

/** If the picture can't be loaded, the text is shared alone. */
async function share(
  pendingPicture: Promise<File>,
  shared: { text: string; title?: string },
): Promise<ShareOutcome> {
  const picture = await pendingPicture.catch((error) => {
    console.warn('ShareContent without its picture:', error);
    return undefined;
  });
  try {
    return await (await device()).share({ ...shared, picture });
  } catch (error) {
    console.error('Sharing failed:', error);
    return 'failed';
  }
}

async function pictureAt(url: string): Promise<File> {
  const picture = await (await fetchFile(url, AbortSignal.timeout(pictureTimeoutMs))).blob();
  return new File([picture], nameAt(url), { type: picture.type });
}

/** Rasterises the logo, because messengers don't show SVG. */
async function logoAsPng(): Promise<File> {
  const logo = new Image();
  logo.src = `${import.meta.env.BASE_URL}assets/icon/logo1.svg`;
  await logo.decode();
  const canvas = new OffscreenCanvas(512, 512);
  canvas.getContext('2d')?.drawImage(logo, 0, 0, 512, 512);
  return new File([await canvas.convertToBlob()], 'logo1.png', { type: 'image/png' });
}
