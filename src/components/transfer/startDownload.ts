import { device } from '@/core/device/device';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { showSnackBar } from '../status/showSnackBar';

/** Downloads the file and tells how that ended, on whatever page the user is by then. */
export async function startDownload(download: SimpleFileDownloaderController): Promise<void> {
  if (download.isRunning) return;
  await download.startDownload();
  const { status, message, path = '' } = download.subject.value;
  if (status === 'failed') showSnackBar(message);
  if (status === 'compeleted') {
    showSnackBar(download.options.done ?? success, {
      button: { label: 'باز کردن', onClick: () => void open(path) },
    });
  }
}

const success =
  'دانلود فایل با موفقیت انجام شد. این فایل در پوشه Downloads تلفن همراه شما قابل مشاهده است.';

async function open(path: string): Promise<void> {
  try {
    await (await device()).openFile(path);
  } catch (error) {
    console.warn('The file is not opened:', error);
    showSnackBar('برنامه‌ای برای باز کردن این فایل پیدا نشد.');
  }
}
