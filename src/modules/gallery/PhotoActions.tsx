/*
 * Offers what can be done with one photo: save it, share it, set it as wallpaper or follow its
 * link. The work itself is in photoTasks; the components here only start it and show its progress
 * and result.
 */
import { faImage, faLink } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { DownloadButton } from '@/components/transfer/DownloadButton';
import { ProgressRing } from '@/components/transfer/ProgressRing';
import { usePending } from '@/core/page/usePending';
import { useLink } from '@/core/router/useLink';
import { ShareButton } from '@/features/itemActions/ShareButton';
import type { Photo } from './galleryState';
import { albumDownload, setAsWallpaper, shareText } from './photoTasks';

/** The buttons under a photo. */
export function PhotoActions({ photo }: { photo: Photo }) {
  const link = useLink();
  // An empty route and the word 'none' both mean that the photo has no link, so the link button is
  // left out.
  const { image, route } = photo;
  return (
    <>
      <DownloadButton download={albumDownload(photo)} label="ذخیره در آلبوم" />
      <ShareButton content={() => ({ text: shareText(photo), picture: image })} />
      <WallpaperButton image={image} />
      {route && route !== 'none' && (
        <KivIconButton icon={faLink} label="باز کردن پیوند" onClick={() => link(route)} />
      )}
    </>
  );
}

/** Shows a progress ring while the wallpaper is being set. */
function WallpaperButton({ image }: { image: string }) {
  const [running, start] = usePending();
  const label = 'تصویر زمینه';
  // Needs no catch, since setAsWallpaper turns a failure into a message too. The button is
  // disabled while this runs, so a second tap can't start it again.
  const run = async () => {
    showSnackBar(await setAsWallpaper(image), { button: { label: 'بستن' } });
  };
  return (
    <KivIconButton
      icon={faImage}
      label={label}
      aria-busy={running}
      disabled={running}
      onClick={() => start(run)}
    >
      {running && <ProgressRing label={label} />}
    </KivIconButton>
  );
}
