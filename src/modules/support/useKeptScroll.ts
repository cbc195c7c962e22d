import { type RefObject, useLayoutEffect, useRef } from 'react';
import { scrollerAround } from '@/components/page/scrollerAround';

/** Returns a ref for a page's content. The page opens where it was last scrolled to. */
export function useKeptScroll<E extends HTMLElement>(kept: {
  scrollOffset: number;
}): RefObject<E | null> {
  const content = useRef<E>(null);
  useLayoutEffect(() => {
    const scroller = scrollerAround(content.current);
    if (!scroller) return undefined;
    scroller.scrollTop = kept.scrollOffset;
    const remember = () => {
      kept.scrollOffset = scroller.scrollTop;
    };
    scroller.addEventListener('scroll', remember, { passive: true });
    return () => scroller.removeEventListener('scroll', remember);
  }, [kept]);
  return content;
}
