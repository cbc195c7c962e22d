/*
 * Shows download and upload controls while running, failing and finished, with no real server
 * behind them.
 */
import { KivButton } from '@/components/button/KivButton';
import { DownloadButton } from '@/components/transfer/DownloadButton';
import { ProgressRing } from '@/components/transfer/ProgressRing';
import { uploadFile } from '@/components/transfer/uploadFile';
import { useDesign } from '@/core/design/DesignContext';
import { downloadOf } from '@/core/device/downloader';
import type { Shelf } from './shelf';

const downloading = downloadOf({ url: '', id: 'downloading' });
// Sets the progress by hand, so the ring can rest at two of three bytes.
downloading.subject.add({ status: 'inProgress', receivedBytes: 2, totalBytes: 3 });

/**
 * One byte per character makes 5 MB. It is built once on loading and reused by every tap.
 */
const file = new File(['x'.repeat(5_000_000)], 'photo.jpg');

/**
 * A component of its own, because `useDesign` is a hook and the shelf is a plain object.
 */
function Upload() {
  const design = useDesign();
  return <KivButton onTap={() => uploadFile(design, 'http://localhost:9/', file)}>ارسال</KivButton>;
}

export default {
  name: 'transfer',
  parts: {
    'DownloadButton: failure and retry': (
      <DownloadButton
        download={downloadOf({ url: 'http://localhost:1/song.mp3', id: 'gallery' })}
      />
    ),
    'DownloadButton: downloading': <DownloadButton download={downloading} />,
    'uploadFile: failure and retry': <Upload />,
    'ProgressRing: a third, complete, indeterminate': (
      <>
        <ProgressRing label="دانلود" value={1 / 3} />
        <ProgressRing label="دانلود" value={1} />
        <ProgressRing label="دانلود" />
      </>
    ),
  },
} satisfies Shelf;
