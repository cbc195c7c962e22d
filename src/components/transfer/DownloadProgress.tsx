import { faStop } from '@fortawesome/free-solid-svg-icons';
import type { ComponentProps } from 'react';
import type { SimpleFileDownloaderController } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { KivIconButton } from '../button/KivIconButton';
import styles from './DownloadProgress.module.css';
import { ProgressRing } from './ProgressRing';

interface DownloadProgressProps {
  download: SimpleFileDownloaderController;
  /** The button while nothing is being downloaded. It is the same element, so it keeps the focus. */
  idle?: ComponentProps<typeof KivIconButton>;
}

/** A download's progress ring around a stop button. */
export function DownloadProgress({ download, idle }: DownloadProgressProps) {
  const { receivedBytes, totalBytes } = useSubject(download.subject);
  const stop = { icon: faStop, label: 'توقف دانلود', size: 14, onClick: download.stopDownload };
  const isIdle = idle && !download.isRunning;
  return (
    <span className={styles.progress}>
      {!isIdle && <ProgressRing label="دانلود" value={totalBytes && receivedBytes / totalBytes} />}
      <KivIconButton {...(isIdle ? idle : stop)} />
    </span>
  );
}
