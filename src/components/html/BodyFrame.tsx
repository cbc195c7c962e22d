import { useLayoutEffect, useState } from 'react';
import styles from './HtmlBody.module.css';

/** All that a player or a map needs, but not the page around the frame. */
const rights = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A web page inside a body. While its page is covered it is gone, and with it its sound. */
export function BodyFrame({ address = '' }: { address?: string }) {
  const [shown, setShown] = useState(false);
  useLayoutEffect(() => {
    setShown(true);
    return () => setShown(false);
  }, []);
  const origin = originOf(address);
  if (!origin) return null;
  // A frame with the app's own origin could reach into the app.
  const foreign = origin !== location.origin;
  return (
    <span className={styles.frame}>
      {shown && (
        <iframe
          src={address}
          title="محتوای پیوست"
          sandbox={foreign ? `${rights} allow-same-origin` : rights}
          allow="fullscreen; encrypted-media; picture-in-picture"
          loading="lazy"
        />
      )}
    </span>
  );
}

function originOf(address: string): string | undefined {
  try {
    return /^https?:/i.test(address) ? new URL(address).origin : undefined;
  } catch {
    return undefined;
  }
}
