import {
  faArrowDown,
  faImage,
  faLink,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { useTransition } from 'react';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { ProgressRing } from '@/components/transfer/ProgressRing';
import { useDesign } from '@/core/design/DesignContext';
import { useLink } from '@/core/router/useLink';
import { ShareButton } from '@/features/itemActions/ShareButton';
import type { Photo } from './galleryState';
import { savePhoto, setAsWallpaper, shareText } from './photoTasks';

/** The buttons under a photo. */
export function PhotoActions({ photo }: { photo: Photo }) {
  const link = useLink();
  const { image, route } = photo;
  return (
    <>
      <TaskButton icon={faArrowDown} label="ذخیره در آلبوم" task={() => savePhoto(image)} />
      <ShareButton picture={image} text={() => shareText(photo)} />
      <TaskButton icon={faImage} label="تصویر زمینه" task={() => setAsWallpaper(image)} />
      {route && route !== 'none' && (
        <KivIconButton icon={faLink} label="باز کردن پیوند" onClick={() => link(route)} />
      )}
    </>
  );
}

interface TaskButtonProps {
  icon: IconDefinition;
  label: string;
  /** Resolves to the message that reports its outcome. */
  task: () => Promise<string>;
}

/** Turns into a progress ring while its task runs. */
function TaskButton({ icon, label, task }: TaskButtonProps) {
  const { snackBar } = useDesign();
  const [running, start] = useTransition();
  const run = async () => {
    showSnackBar(await task(), { look: snackBar, button: { label: 'بستن' } });
  };
  if (running) return <ProgressRing label={label} />;
  return <KivIconButton icon={icon} label={label} onClick={() => start(run)} />;
}
