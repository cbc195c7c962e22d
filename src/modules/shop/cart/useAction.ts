import { useRef, useState } from 'react';
import { showSnackBar } from '@/components/status/showSnackBar';
import { cartTexts } from './shopCartState';

/** Logs an unexpected failure, such as a full disk, and tells the user. */
export function reportFailure(error: unknown): void {
  console.error('A cart operation failed:', error);
  showSnackBar(cartTexts.failed);
}

/** Runs one action at a time: a tap while it is running is ignored. */
export function useAction(): [busy: boolean, run: (action: () => Promise<unknown>) => void] {
  const [busy, setBusy] = useState(false);
  // On a slow phone the second tap arrives before the first has been rendered.
  const running = useRef(false);
  const run = async (action: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    await action().catch(reportFailure);
    running.current = false;
    setBusy(false);
  };
  return [busy, run];
}
