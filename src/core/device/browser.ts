import { preferences } from '../storage/preferences';
import { browserFiles, saveAs } from './browserFiles';
import type { Device, ShareOutcome } from './device';
import { Fault } from './fault';
import { fetchFile } from './fetchFile';
import { nameAt } from './fileName';

/** A server that takes no byte of a file for this long is given up on. */
const patience = 10_000;

/** The browser. What it can't do it replaces by the next best thing. */
export const browser: Device = {
  ...browserFiles,

  async id() {
    const known = preferences.get('device_id') ?? crypto.randomUUID();
    preferences.set('device_id', known);
    return known;
  },

  allowSaving: async () => {},

  upload({ url, field, file }, follow) {
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open('POST', url);
      const connecting = setTimeout(() => request.abort(), patience);
      request.upload.onprogress = ({ loaded, total }) => {
        clearTimeout(connecting);
        follow(loaded, total);
      };
      request.onerror = () => reject(new Fault('connection', 'The file could not be sent.'));
      request.onabort = () => reject(new Fault('connection', 'The server does not answer.'));
      request.onload = () => {
        if (request.status >= 200 && request.status <= 299) resolve(request.responseText);
        else reject(new Fault('server', `HTTP status ${request.status}`));
      };
      request.send(formOf(field, file));
    });
  },

  async share({ text, title, picture }) {
    const files = picture && [picture];
    const whole = { title, text, files };
    const shared = navigator.canShare?.(whole) ? whole : { title, text };
    return 'share' in navigator ? openSheet(shared, text) : copy(text);
  },

  openPaymentPage: (url) => location.assign(url),

  async savePicture(url) {
    saveAs(await (await fetchFile(url)).blob(), nameAt(url));
  },

  async setWallpaper(url) {
    await browser.savePicture(url);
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
    // The user closed the sheet: nothing is amiss.
    if (error instanceof DOMException && error.name === 'AbortError') return 'shared';
    return copy(text);
  }
}

async function copy(text: string): Promise<ShareOutcome> {
  await navigator.clipboard.writeText(text);
  return 'copied';
}
