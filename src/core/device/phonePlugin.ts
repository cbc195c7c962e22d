import { type PluginListenerHandle, registerPlugin } from '@capacitor/core';

interface DownloadRow {
  /** A status code of Android's download manager. */
  status: number;
  reason: number;
  received: number;
  /** -1 while unknown. */
  total: number;
  type: string | null;
  /** The file's content URI, once it is complete. */
  path: string;
}

/** Our own native plugin, implemented by PhonePlugin.java in native/. */
export interface PhonePlugin {
  allowSaving(): Promise<void>;
  startDownload(request: {
    url: string;
    folder: string;
    name: string;
    title: string;
    toAlbum: boolean;
  }): Promise<{ id: string }>;
  downloadState(download: { id: string }): Promise<DownloadRow>;
  removeDownload(download: { id: string }): Promise<void>;
  /** `path` is a file URI of the app's own. */
  upload(request: {
    url: string;
    field: string;
    path: string;
  }): Promise<{ status: number; reply: string }>;
  addListener(
    event: 'uploadProgress',
    listener: (progress: { url: string; sent: number }) => void,
  ): Promise<PluginListenerHandle>;
  openFile(file: { path: string }): Promise<void>;
  hasFile(file: { path: string }): Promise<{ found: boolean }>;
  setWallpaper(picture: { url: string }): Promise<void>;
}

export const Phone = registerPlugin<PhonePlugin>('Phone');
