import type { ReactNode } from 'react';
import { launch, leadsOut } from '@/core/device/launcher';

/** A link to the outside. One without a whole address leads nowhere and is plain text. */
export function BodyLink({ href = '', children }: { href?: string; children: ReactNode }) {
  if (!leadsOut(href)) return <span>{children}</span>;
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
