import { type ReactNode, useEffect } from 'react';
import { PreLoader } from '../loader/PreLoader';
import { DialogCard } from './DialogCard';
import type { Overlay } from './openOverlay';

interface KivDialogLoadingProps {
  message: ReactNode;
  work: Promise<unknown>;
  overlay: Overlay<void>;
}

/** Stands over the page until the work is done. */
export function KivDialogLoading({ message, work, overlay }: KivDialogLoadingProps) {
  useEffect(() => {
    const finish = () => overlay.close();
    work.then(finish, finish);
  }, [work, overlay]);
  return (
    <DialogCard message={message}>
      <PreLoader />
    </DialogCard>
  );
}
