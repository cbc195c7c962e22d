import { registerPlugin } from '@capacitor/core';

interface DownloadRow {
  /** As the system's download service numbers them. */
  status: number;
  reason: number;
  received: number;
  /** -1 while it is not known. */
  total: number;
  type: string | null;
  /** The address of the file, once it is complete. */
  path: string;
}

interface Picture {
  url: string;
}

/** Our own plugin: PhonePlugin.java, below native/. */
export interface PhonePlugin {
  allowSaving(): Promise<void>;
  startDownload(order: {
    url: string;
    folder: string;
    name: string;
    title: string;
  }): Promise<{ id: string }>;
  downloadState(download: { id: string }): Promise<DownloadRow>;
  removeDownload(download: { id: string }): Promise<void>;
  openFile(file: { path: string }): Promise<void>;
  hasFile(file: { path: string }): Promise<{ found: boolean }>;
  savePicture(picture: Picture & { folder: string; name: string }): Promise<void>;
  setWallpaper(picture: Picture): Promise<void>;
}

export const Phone = registerPlugin<PhonePlugin>('Phone');
