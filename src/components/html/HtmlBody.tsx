import { memo, startTransition, useEffect, useMemo, useState } from 'react';
import { drawBody } from './drawBody';
import styles from './HtmlBody.module.css';
import { splitHtml } from './splitHtml';

/**
 * A body as its author meant it. A long one is drawn piece by piece, the first at once: to read
 * and to clean it all takes a slow phone longer than a reader likes to wait.
 */
export function HtmlBody({ html }: { html: string }) {
  const pieces = useMemo(() => splitHtml(html), [html]);
  const [shown, setShown] = useState(1);
  useEffect(() => {
    if (shown >= pieces.length) return;
    const timer = setTimeout(() => startTransition(() => setShown(shown + 1)));
    return () => clearTimeout(timer);
  }, [shown, pieces]);
  return (
    <div className={styles.body} data-body>
      {pieces.slice(0, shown).map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never change places
        <Piece key={place} html={piece} />
      ))}
    </div>
  );
}

/** A box of its own: when a picture takes its size, the browser lays out this piece only. */
const Piece = memo(({ html }: { html: string }) => <div>{drawBody(html)}</div>);
