import type { Design } from '@/core/design/design';
import { SingleFileUploaderController } from '@/core/device/uploader';
import { useSubject } from '@/core/state/subject';
import { openDialog, waitFor } from '../overlay/overlays';
import { ProgressRing } from './ProgressRing';

const again = 'تلاش دوباره';

/**
 * Sends a file to the panel's upload service while the user waits, and gives its link. A failure
 * can be tried again; without a link the user has let it be.
 */
export async function uploadFile(
  design: Design,
  url: string,
  file: File,
): Promise<string | undefined> {
  const uploader = new SingleFileUploaderController(url, file);
  const ring = <UploadProgress uploader={uploader} />;
  const link = await waitFor(design, 'لطفا منتظر بمانید...', uploader.startUpload(), ring);
  if (link) return link;
  const { message } = uploader.subject.value;
  const answer = await openDialog(design, { message, buttons: ['بستن', again] });
  return answer === again ? uploadFile(design, url, file) : undefined;
}

function UploadProgress({ uploader }: { uploader: SingleFileUploaderController }) {
  const { sentBytes, totalBytes } = useSubject(uploader.subject);
  return <ProgressRing label="ارسال فایل" value={sentBytes / totalBytes} size={56} />;
}
