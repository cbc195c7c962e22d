import { type ReactNode, useEffect, useState } from 'react';

/** Turns true right after the first frame, which a slow phone shows the sooner the less is in it. */
export function useLater(): boolean {
  const [isLater, setLater] = useState(false);
  useEffect(() => {
    // React draws a change that is made within a frame after that frame.
    const frame = requestAnimationFrame(() => setLater(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isLater;
}

/** Draws what is further down a page once the page's head is on the screen. */
export const Later = ({ children }: { children: ReactNode }) => useLater() && children;
