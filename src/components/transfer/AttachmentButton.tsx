/*
 * Shows an attachment as a button or, while its download runs, as a progress ring with a stop
 * button. A tap goes to openDownload, which tries a known path before it downloads anything.
 */
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivButton } from '../button/KivButton';
import { DownloadProgress } from './DownloadProgress';
import { openDownload } from './startDownload';

interface AttachmentButtonProps {
  download: SimpleFileDownloaderController;
}

/** Downloads a message's attachment and opens it. Later taps open the downloaded file. */
export function AttachmentButton({ download }: AttachmentButtonProps) {
  // The result is unused: the call subscribes the component, so that isRunning is read again after
  // a change.
  useSubject(download.subject);
  if (download.isRunning) return <DownloadProgress download={download} />;
  return <KivButton onTap={() => void openDownload(download)}>دانلود ضمیمه</KivButton>;
}
