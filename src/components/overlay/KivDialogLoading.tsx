/*
 * Shows a message and a loader while a promise is pending, then closes its overlay.
 */
import { type ReactNode, useEffect } from 'react';
import { PreLoader } from '../loader/PreLoader';
import { DialogCard } from './DialogCard';
import type { Overlay } from './openOverlay';

interface KivDialogLoadingProps {
  message: ReactNode;
  /**
   * Going back doesn't cancel it. Its result and its error are left to the caller.
   */
  work: Promise<unknown>;
  /** Replaces the default loader. */
  progress?: ReactNode;
  overlay: Overlay<void>;
}

/** A dialog that closes itself when `work` settles. */
export function KivDialogLoading({ message, work, progress, overlay }: KivDialogLoadingProps) {
  useEffect(() => {
    const finish = () => overlay.close();
    // Passed twice so that a failure closes the dialog too. If the user has already gone back,
    // `close` does nothing, because this overlay is no longer on top.
    work.then(finish, finish);
  }, [work, overlay]);
  return <DialogCard message={message}>{progress ?? <PreLoader />}</DialogCard>;
}
