import { faShareNodes } from '@fortawesome/free-solid-svg-icons';
import { KivIconButton } from '@/components/button/KivIconButton';
import { showSnackBar } from '@/components/status/showSnackBar';
import { shareFile, shareOnlineFile } from '@/core/device/share';
import { usePending } from '@/core/page/usePending';
import { startVisit } from '@/core/page/visit';

interface Shared {
  text: string;
  /** A picture's URL. Without one the app's logo is shared. */
  picture?: string;
}

interface ShareButtonProps {
  /** Called at the tap, since turning a long HTML body into text takes time. May wait for data. */
  content: () => Shared | Promise<Shared>;
}

export function ShareButton({ content }: ShareButtonProps) {
  const [sharing, startSharing] = usePending();
  return (
    <KivIconButton
      icon={faShareNodes}
      label="اشتراک گذاری"
      disabled={sharing}
      onClick={() => startSharing(() => shareItem(content))}
    />
  );
}

/** Opens the share sheet, and tells the user if the text was copied instead or sharing failed. */
async function shareItem(content: ShareButtonProps['content']): Promise<void> {
  const outcome = await share(content);
  if (outcome === 'copied') showSnackBar('متن مطلب کپی شد.');
  if (outcome === 'failed') showSnackBar('اشتراک گذاری انجام نشد. لطفا دوباره تلاش کنید.');
}

async function share(content: ShareButtonProps['content']) {
  const visit = startVisit();
  try {
    const { text, picture } = await content();
    if (visit.aborted) return 'shared';
    return await (picture ? shareOnlineFile(picture, text) : shareFile(text));
  } catch (error) {
    console.error('There is nothing to share:', error);
    return 'failed';
  }
}
