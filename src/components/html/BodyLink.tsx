import type { ReactNode } from 'react';
import { isExternalUrl, launch } from '@/core/device/launcher';

/** An external link. A relative or unsafe URL is rendered as plain text. */
export function BodyLink({ href = '', children }: { href?: string; children: ReactNode }) {
  if (!isExternalUrl(href)) return <span>{children}</span>;
  return (
    <a
      href={href}
      onClick={(event) => {
        event.preventDefault();
        launch(href);
      }}
    >
      {children}
    </a>
  );
}
