import { memo, startTransition, useEffect, useMemo, useState } from 'react';
import { prefetchable } from '@/core/page/prefetch';
import styles from './HtmlBody.module.css';
import { renderBody } from './renderBody';
import { splitHtml } from './splitHtml';

// The first use of the cleaner and the parser is several times slower than later ones.
prefetchable(async () =>
  renderBody('<p style="color: red"><a href="https://example.com/">a</a><img></p>'),
);

/**
 * An HTML body. A long one is rendered piece by piece, the first at once, because cleaning all of
 * it would block a slow phone.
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

/** A box of its own, so that a picture that changes size lays out only this piece. */
const Piece = memo(({ html }: { html: string }) => <div>{renderBody(html)}</div>);
