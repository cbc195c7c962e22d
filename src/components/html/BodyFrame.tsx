import { useLayoutEffect, useState } from 'react';
import { Later } from '../page/Later';
import styles from './HtmlBody.module.css';

/** What a player or a map needs. The frame may not navigate the app. */
const permissions = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A web page inside a body. It is removed while its page is covered, which stops its sound. */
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
        <Later until="idle">
          <iframe
            src={address}
            title="محتوای پیوست"
            sandbox={foreign ? `${permissions} allow-same-origin` : permissions}
            allow="fullscreen; encrypted-media; picture-in-picture"
            loading="lazy"
          />
        </Later>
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
