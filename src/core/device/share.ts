import { during, startVisit } from '../page/visit';
import { device, type ShareContent, type ShareOutcome } from './device';
import { fetchFile } from './fetchFile';
import { nameAt } from './fileName';
import { isPhone } from './isPhone';

/** Browsers refuse to share once the tap's user activation has expired. */
const pictureTimeoutMs = isPhone ? 20_000 : 4000;

/** Shares a text with the app's logo. */
export const shareFile = (text: string): Promise<ShareOutcome> => share(logoAsPng(), { text });

/** Shares a text with a picture from the network. */
export const shareOnlineFile = (url: string, text: string, title?: string): Promise<ShareOutcome> =>
  share(pictureAt(url), { text, title });

type SharedText = Omit<ShareContent, 'picture'>;

/**
 * If the picture can't be loaded, or can't be copied on a full disk, the text is shared alone. Nothing
 * is shared once the user has moved on to another page.
 */
function share(pending: Promise<File>, text: SharedText): Promise<ShareOutcome> {
  const visit = startVisit();
  const send = async (picture?: File): Promise<ShareOutcome> =>
    visit.aborted ? 'shared' : (await device()).share({ ...text, picture });
  return during(visit, pending)
    .then(send)
    .catch((error) => {
      console.warn('The text is shared without its picture:', error);
      return send();
    })
    .catch((error) => {
      console.error('Sharing failed:', error);
      return 'failed';
    });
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
