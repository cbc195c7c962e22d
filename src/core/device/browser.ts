import { preferences } from '../storage/preferences';
import { browserFiles, saveAs } from './browserFiles';
import type { Device, ShareOutcome } from './device';
import { Fault } from './fault';
import { fetchFile } from './fetchFile';
import { nameAt } from './fileName';

/** An upload is aborted if no byte has been sent by then. */
const connectTimeoutMs = 10_000;

/** The browser implementation, with fallbacks for what only a phone can do. */
export const browser: Device = {
  ...browserFiles,

  async id() {
    const known = preferences.get('device_id') ?? crypto.randomUUID();
    preferences.set('device_id', known);
    return known;
  },

  allowSaving: async () => {},

  upload({ url, field, file }, onProgress) {
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('POST', url);
      const connecting = setTimeout(() => request.abort(), connectTimeoutMs);
      request.upload.onprogress = ({ loaded, total }) => {
        clearTimeout(connecting);
        onProgress(loaded, total);
      };
      request.onerror = () => reject(new Fault('connection', 'The file could not be sent.'));
      request.onabort = () => reject(new Fault('connection', 'The server did not respond.'));
      request.onload = () => {
        if (request.status >= 200 && request.status <= 299) resolve(request.responseText);
        else reject(new Fault('server', `HTTP status ${request.status}`));
      };
      request.send(formOf(field, file));
    });
  },

  async share({ text, title, picture }) {
    const files = picture && [picture];
    const withPicture = { title, text, files };
    const shared = navigator.canShare?.(withPicture) ? withPicture : { title, text };
    return 'share' in navigator ? openSheet(shared, text) : copy(text);
  },

  openPaymentPage(url, visit) {
    location.assign(url);
    return new Promise((resolve) => {
      const stopWaiting = () => {
        visit.removeEventListener('abort', cancel);
        resolve();
      };
      // A slow bank would replace the page that the user has gone on to.
      const cancel = () => stop();
      visit.addEventListener('abort', cancel);
      // The user comes back with the browser's back button, or stops a bank that doesn't load.
      addEventListener('pageshow', stopWaiting, { once: true });
      setTimeout(stopWaiting, 30_000);
    });
  },

  async setWallpaper(url) {
    saveAs(await (await fetchFile(url)).blob(), nameAt(url));
    return false;
  },
};

function formOf(field: string, file: File): FormData {
  const form = new FormData();
  form.append(field, new Blob([file], { type: 'application/octet-stream' }), file.name);
  return form;
}

async function openSheet(shared: ShareData, text: string): Promise<ShareOutcome> {
  try {
    await navigator.share(shared);
    return 'shared';
  } catch (error) {
    // The user closed the share sheet, which isn't an error.
    if (error instanceof DOMException && error.name === 'AbortError') return 'shared';
    return copy(text);
  }
}

async function copy(text: string): Promise<ShareOutcome> {
  await navigator.clipboard.writeText(text);
  return 'copied';
}
