/*
 * Derives the idle look of a download control from the download's status and leaves the switch
 * between idle and running to DownloadProgress. A failure changes the icon and the label but not
 * the action, so a retry is an ordinary start.
 */
import { faDownload, faRotateLeft } from '@fortawesome/free-solid-svg-icons';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { DownloadProgress } from './DownloadProgress';
import { startDownload } from './startDownload';

interface DownloadButtonProps {
  download: SimpleFileDownloaderController;
  label?: string;
}

/** A download button. It turns into a progress ring with a stop button while downloading. */
export function DownloadButton({ download, label = 'دانلود' }: DownloadButtonProps) {
  const { status } = useSubject(download.subject);
  const failed = status === 'failed';
  const idle = {
    icon: failed ? faRotateLeft : faDownload,
    label: failed ? 'دوباره دانلود کن' : label,
    // Nothing waits for the promise, because startDownload reports the outcome itself.
    onClick: () => void startDownload(download),
  };
  return <DownloadProgress download={download} idle={idle} />;
}
