import { faCirclePlay, faDownload, faLock } from '@fortawesome/free-solid-svg-icons';
import { useEffect, useState } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { KivIcon } from '@/components/image/KivIcon';
import { KivImageNetwork } from '@/components/image/KivImage';
import { openVideo } from '@/components/players/openVideo';
import { DownloadProgress } from '@/components/transfer/DownloadProgress';
import { startDownload } from '@/components/transfer/startDownload';
import { useDesign } from '@/core/design/DesignContext';
import { device } from '@/core/device/device';
import { downloadOf } from '@/core/device/downloader';
import { useSubject } from '@/core/state/subject';
import { useBox } from '@/core/storage/box';
import { boxes } from '@/core/storage/records';
import { whenSignedIn } from '@/features/signIn/whenSignedIn';
import { signInFirst } from '../purchases/PurchasesPrompt';
import type { SingleVideo } from '../replies';
import { videoAddress } from './videoAddress';
import styles from './videos.module.css';

export type VideoLayout = 'rows' | 'grid';

export interface VideoActionProps {
  video: SingleVideo;
  /** The panel's id of the shop. */
  pageId: string;
  /** Names the downloaded file and its entry in the registry of downloads. */
  cardId: string;
  /** The user has yet to buy the product. */
  locked: boolean;
  /** Videos are downloaded instead of streamed. */
  downloadVideo: boolean;
  /** In rows, the card shows a download's progress over the picture. */
  layout: VideoLayout;
}

/** A video's action: locked, download or play. */
export function VideoAction(props: VideoActionProps) {
  const { video, pageId, locked, downloadVideo } = props;
  if (locked) return <Lock />;
  if (downloadVideo) return <DownloadOrPlay {...props} />;
  const withUrl = (play: (url: string) => void) =>
    whenSignedIn(signInFirst, () => play(videoAddress(video.video, pageId)));
  return <Play video={video} withUrl={withUrl} />;
}

const Lock = () => (
  <span className={styles.lock} role="img" aria-label="خریداری نشده">
    <KivIcon icon={faLock} size={20} />
  </span>
);

/** Returns the video's download, and re-renders on its progress. */
export function useVideoDownload({ video, pageId, cardId }: VideoActionProps) {
  const download = downloadOf({
    id: cardId,
    title: video.name,
    url: video.video,
    fill: (template) => videoAddress(template, pageId),
    reqToSaveToHive: true,
  });
  useSubject(download.subject);
  return download;
}

function DownloadOrPlay(props: VideoActionProps) {
  const { video, cardId, layout } = props;
  const download = useVideoDownload(props);
  const { isRunning } = download;
  const file = useDownloadedFile(cardId);
  if (isRunning && layout === 'grid') return <DownloadProgress download={download} />;
  if (file && !isRunning) return <Play video={video} withUrl={(play) => play(file)} />;
  const start = () => whenSignedIn(signInFirst, () => void startDownload(download));
  const label = `دانلود ${video.name}`;
  return <KivIconButton icon={faDownload} label={label} disabled={isRunning} onClick={start} />;
}

interface PlayProps {
  video: SingleVideo;
  /** Supplies the address at the tap. */
  withUrl: (play: (url: string) => void) => void;
}

function Play({ video: { name, image }, withUrl }: PlayProps) {
  const design = useDesign();
  const poster = <KivImageNetwork src={image} />;
  const play = (url: string) =>
    openVideo(design, { track: { url, title: name, cover: image }, poster });
  return (
    <KivIconButton
      icon={faCirclePlay}
      size={26}
      label={`پخش ${name}`}
      onClick={() => withUrl(play)}
    />
  );
}

/** The address of a finished download, as long as its file still exists. */
function useDownloadedFile(id: string): string | undefined {
  const record = useBox(boxes.downloadedFiles).records.get(id);
  const [source, setSource] = useState<string>();
  useEffect(() => {
    if (!record?.isComplete) return;
    device()
      .then((system) => system.sourceOf(record.filePath))
      .then(setSource, (error) => console.warn("A downloaded video can't be found:", error));
  }, [record]);
  return record && source;
}
