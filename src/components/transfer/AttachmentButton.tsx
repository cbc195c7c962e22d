import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivButton } from '../button/KivButton';
import { DownloadProgress } from './DownloadProgress';
import { openDownload } from './startDownload';

interface AttachmentButtonProps {
  download: SimpleFileDownloaderController;
}

/** The file that comes with a message: it opens as soon as it is there, and at each further tap. */
export function AttachmentButton({ download }: AttachmentButtonProps) {
  useSubject(download.subject);
  if (download.isRunning) return <DownloadProgress download={download} />;
  return <KivButton onTap={() => void openDownload(download)}>دانلود ضمیمه</KivButton>;
}
