import { faStop } from '@fortawesome/free-solid-svg-icons';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivIconButton } from '../button/KivIconButton';
import styles from './DownloadProgress.module.css';
import { ProgressRing } from './ProgressRing';

interface DownloadProgressProps {
  download: SimpleFileDownloaderController;
}

/** A download's progress ring around a stop button. */
export function DownloadProgress({ download }: DownloadProgressProps) {
  const { receivedBytes, totalBytes } = useSubject(download.subject);
  return (
    <span className={styles.progress}>
      <ProgressRing label="دانلود" value={totalBytes && receivedBytes / totalBytes} />
      <KivIconButton icon={faStop} label="توقف دانلود" size={14} onClick={download.stopDownload} />
    </span>
  );
}
