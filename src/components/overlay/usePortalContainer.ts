import { type RefCallback, useState } from 'react';

/**
 * Provides a portal container inside the current page stack entry, so that the portal is hidden
 * with it. The element is kept when React detaches the ref of a hidden entry; otherwise the
 * portal's content would be remounted.
 */
export function usePortalContainer(): [RefCallback<HTMLElement>, HTMLElement | undefined] {
  const [container, setContainer] = useState<HTMLElement>();
  const ref: RefCallback<HTMLElement> = (element) => {
    if (element) setContainer(element);
  };
  return [ref, container];
}
