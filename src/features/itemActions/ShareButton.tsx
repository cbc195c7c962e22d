import { faShareNodes } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { shareFile, shareOnlineFile } from '@/core/device/share';
import { usePending } from '@/core/page/usePending';

interface ShareButtonProps {
  /** Called at the tap, since turning a long HTML body into text takes time. */
  text: () => string;
  /** A picture's URL. Without one the app's logo is shared. */
  picture?: string;
}

export function ShareButton({ text, picture }: ShareButtonProps) {
  const [sharing, startSharing] = usePending();
  return (
    <KivIconButton
      icon={faShareNodes}
      label="اشتراک گذاری"
      disabled={sharing}
      onClick={() => startSharing(() => shareItem(text(), picture))}
    />
  );
}

/** Opens the share sheet, and tells the user if the text was copied instead or sharing failed. */
async function shareItem(text: string, picture?: string): Promise<void> {
  const outcome = await (picture ? shareOnlineFile(picture, text) : shareFile(text));
  if (outcome === 'copied') showSnackBar('متن مطلب کپی شد.');
  if (outcome === 'failed') showSnackBar('اشتراک گذاری انجام نشد. لطفا دوباره تلاش کنید.');
}
