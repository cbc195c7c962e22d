import type { CSSProperties } from 'react';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import type { Color, DesignContentBox } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { HtmlBody } from './HtmlBody';

interface KivHtmlViewProps {
  html: string;
  /** The design group that supplies the text colour and size. */
  look: DesignContentBox;
  linkColor?: Color;
}

/** An HTML text from the panel. */
export function KivHtmlView({ html, look, linkColor }: KivHtmlViewProps) {
  const { main } = useDesign();
  const style = {
    ...designStyle(look),
    '--link-color': useTextColor(linkColor ?? main.accentColor),
    color: 'var(--text-color)',
    fontSize: 'var(--text-font-size)',
  } as CSSProperties;
  return (
    <div style={style}>
      <HtmlBody html={html} />
    </div>
  );
}
