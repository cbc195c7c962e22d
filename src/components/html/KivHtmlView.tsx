import { type CSSProperties, Suspense } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import type { Color, DesignContentBox } from '@/core/design/design';
import { cssColor, designStyle } from '@/core/design/designStyle';
import { lazyView } from '@/core/page/lazyView';
import { PreLoader } from '../loader/PreLoader';

const HtmlBody = lazyView(() => import('./HtmlBody'));

interface KivHtmlViewProps {
  html: string;
  /** The group of the design that gives the texts their colour and size. */
  look: DesignContentBox;
  linkColor?: Color;
}

/** An HTML text from the panel. Its code is loaded with the first one that is shown. */
export function KivHtmlView({ html, look, linkColor }: KivHtmlViewProps) {
  const { main } = useDesign();
  const style = {
    ...designStyle(look),
    '--link-color': cssColor(linkColor ?? main.accentColor),
    color: 'var(--text-color)',
    fontSize: 'var(--text-font-size)',
  } as CSSProperties;
  return (
    <div style={style}>
      <Suspense fallback={<PreLoader />}>
        <HtmlBody html={html} />
      </Suspense>
    </div>
  );
}
