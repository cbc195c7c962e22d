import { device } from '@/core/device/device';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { showSnackBar } from '../status/showSnackBar';

/** Downloads the file and tells how that ended, on whatever page the user is by then. */
export async function startDownload(download: SimpleFileDownloaderController): Promise<void> {
  if (download.isRunning) return;
  await download.startDownload();
  tellOutcome(download);
}

/** For a file that is there to be read: shows it, if need be after downloading it. */
export async function openDownload(download: SimpleFileDownloaderController): Promise<void> {
  if (await isOpened(download)) return;
  await download.startDownload();
  if (!(await isOpened(download))) tellOutcome(download);
}

const success =
  'دانلود فایل با موفقیت انجام شد. این فایل در پوشه Downloads تلفن همراه شما قابل مشاهده است.';

function tellOutcome(download: SimpleFileDownloaderController): void {
  const { status, message } = download.subject.value;
  if (status === 'failed') showSnackBar(message);
  if (status === 'compeleted') {
    showSnackBar(download.options.done ?? success, {
      button: { label: 'باز کردن', onClick: () => void openOrTell(download) },
    });
  }
}

async function openOrTell(download: SimpleFileDownloaderController): Promise<void> {
  if (!(await isOpened(download))) showSnackBar('برنامه‌ای برای باز کردن این فایل پیدا نشد.');
}

async function isOpened(download: SimpleFileDownloaderController): Promise<boolean> {
  const { path } = download.subject.value;
  if (!path) return false;
  try {
    await (await device()).openFile(path);
    return true;
  } catch (error) {
    console.warn('The file is not opened:', error);
    return false;
  }
}
