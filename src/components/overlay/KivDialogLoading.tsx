import { type ReactNode, useEffect } from 'react';
import { PreLoader } from '../loader/PreLoader';
import { DialogCard } from './DialogCard';
import type { Overlay } from './openOverlay';

interface KivDialogLoadingProps {
  message: ReactNode;
  work: Promise<unknown>;
  /** In place of the page's waiting animation. */
  progress?: ReactNode;
  overlay: Overlay<void>;
}

/** Stands over the page until the work is done. */
export function KivDialogLoading({ message, work, progress, overlay }: KivDialogLoadingProps) {
  useEffect(() => {
    const finish = () => overlay.close();
    work.then(finish, finish);
  }, [work, overlay]);
  return <DialogCard message={message}>{progress ?? <PreLoader />}</DialogCard>;
}
