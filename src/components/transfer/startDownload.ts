/*
 * Runs downloads for the buttons and tells the user how they ended. Both entry points wait for the
 * controller and then read the status, message and path from its subject, so the outcome must be
 * read after the wait. A plain download ends in a snack bar that offers to open the file, while an
 * attachment is opened directly and gets a snack bar only if that fails.
 */
import { device } from '@/core/device/device';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { showSnackBar } from '../status/showSnackBar';

/**
 * Downloads the file and reports the outcome in a snack bar, even if the user has left the page.
 */
export async function startDownload(download: SimpleFileDownloaderController): Promise<void> {
  // A call during a running download must not report the same outcome a second time.
  if (download.isRunning) return;
  await download.startDownload();
  reportOutcome(download);
}

/** Opens the file, downloading it first if necessary. */
export async function openDownload(download: SimpleFileDownloaderController): Promise<void> {
  if (await tryOpen(download)) return;
  await download.startDownload();
  // An opened file speaks for itself. The path is read anew here, as the download may just have
  // set it.
  if (!(await tryOpen(download))) reportOutcome(download);
}

const success =
  'دانلود فایل با موفقیت انجام شد. این فایل در پوشه Downloads تلفن همراه شما قابل مشاهده است.';

/**
 * Any status other than these two is passed over in silence.
 */
function reportOutcome(download: SimpleFileDownloaderController): void {
  const { status, message } = download.subject.value;
  if (status === 'failed') showSnackBar(message, { lasting: true });
  if (status === 'compeleted') {
    showSnackBar(download.options.done ?? success, {
      lasting: true,
      button: { label: 'باز کردن', onClick: () => void openOrReport(download) },
    });
  }
}

async function openOrReport(download: SimpleFileDownloaderController): Promise<void> {
  if (!(await tryOpen(download))) showSnackBar('برنامه‌ای برای باز کردن این فایل پیدا نشد.');
}

/**
 * Gives false both without a path and when opening fails, so callers need no catch.
 */
async function tryOpen(download: SimpleFileDownloaderController): Promise<boolean> {
  const { path } = download.subject.value;
  if (!path) return false;
  try {
    await (await device()).openFile(path);
    return true;
  } catch (error) {
    console.warn('The file could not be opened:', error);
    return false;
  }
}
