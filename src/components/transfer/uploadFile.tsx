import type { Design } from '@/core/design/design';
import { SingleFileUploaderController } from '@/core/device/uploader';
import { useSubject } from '@/core/state/subject';
import { openDialog, waitFor } from '../overlay/overlays';
import { ProgressRing } from './ProgressRing';

const retryLabel = 'تلاش دوباره';

/**
 * Uploads a file behind a progress dialog and offers a retry on failure. Resolves with the file's
 * link, or with undefined if the user gives up.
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
  const answer = await openDialog(design, { message, buttons: ['بستن', retryLabel] });
  return answer === retryLabel ? uploadFile(design, url, file) : undefined;
}

function UploadProgress({ uploader }: { uploader: SingleFileUploaderController }) {
  const { sentBytes, totalBytes } = useSubject(uploader.subject);
  return <ProgressRing label="ارسال فایل" value={sentBytes / totalBytes} size={56} />;
}
