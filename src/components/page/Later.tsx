import { type ReactNode, useEffect, useState } from 'react';

/** Returns false in the first frame and true afterwards. Use it to keep the first frame cheap. */
export function useLater(): boolean {
  const [isLater, setLater] = useState(false);
  useEffect(() => {
    // React renders this update after the current frame has been painted.
    const frame = requestAnimationFrame(() => setLater(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isLater;
}

/** Defers rendering its children until after the first frame. */
export const Later = ({ children }: { children: ReactNode }) => useLater() && children;
