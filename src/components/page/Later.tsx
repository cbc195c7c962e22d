import { type ReactNode, useEffect, useState } from 'react';

/** Draws what is further down a page once the page's head is on the screen. */
export function Later({ children }: { children: ReactNode }) {
  const [isLater, setLater] = useState(false);
  useEffect(() => {
    // React draws a change that is made within a frame after that frame.
    const frame = requestAnimationFrame(() => setLater(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isLater && children;
}
