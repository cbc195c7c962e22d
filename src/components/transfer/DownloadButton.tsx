import { faDownload, faRotateLeft } from '@fortawesome/free-solid-svg-icons';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivIconButton } from '../button/KivIconButton';
import { DownloadProgress } from './DownloadProgress';
import { startDownload } from './startDownload';

interface DownloadButtonProps {
  download: SimpleFileDownloaderController;
  label?: string;
}

/** A download button. It turns into a progress ring with a stop button while downloading. */
export function DownloadButton({ download, label = 'دانلود' }: DownloadButtonProps) {
  const { status } = useSubject(download.subject);
  if (download.isRunning) return <DownloadProgress download={download} />;
  const failed = status === 'failed';
  return (
    <KivIconButton
      icon={failed ? faRotateLeft : faDownload}
      label={failed ? 'دوباره دانلود کن' : label}
      onClick={() => void startDownload(download)}
    />
  );
}
