import { useEffect, useRef } from 'react';
import type { StateOf } from '@/core/state/stateController';
import { type BlocSubject, useSubject } from '@/core/state/subject';
import { PreLoader } from '../loader/PreLoader';
import { scrollerAround } from '../page/scrollerAround';
import styles from './ReachEnd.module.css';
import { RetryLine } from './RetryLine';

interface ReachEndProps {
  controller: { subject: BlocSubject<StateOf<unknown>>; getNextPage: () => Promise<void> };
}

/** The footer of a paged list. Loads the next page when the list is scrolled to its end. */
export function ReachEnd({ controller }: ReachEndProps) {
  const { paging, resData } = useSubject(controller.subject);
  if (resData === undefined || paging === 'complete') return null;
  if (paging === 'loading') return <PreLoader />;
  if (paging === 'idle') return <End controller={controller} />;
  return (
    <RetryLine onRetry={() => void controller.getNextPage()}>ادامه‌ی فهرست بارگذاری نشد.</RetryLine>
  );
}

/** Remounted after each page, so that it triggers again if it is still in view. */
function End({ controller }: ReachEndProps) {
  const end = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const onMoves = (moves: IntersectionObserverEntry[]) => {
      if (moves.at(-1)?.isIntersecting) void controller.getNextPage();
    };
    // The end of a panel's list can lie below the window's edge, out of reach of the panel's scrolling.
    const observer = new IntersectionObserver(onMoves, { root: scrollerAround(end.current) });
    if (end.current) observer.observe(end.current);
    return () => observer.disconnect();
  }, [controller]);
  return <div ref={end} className={styles.end} />;
}
