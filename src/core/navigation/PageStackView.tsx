import { Activity, type ReactNode, Suspense, useEffect } from 'react';
import { PageBoundary } from '../page/PageBoundary';
import { useSubject } from '../state/subject';
import { CanGoBack } from './canGoBack';
import { dropSecondTaps } from './doubleTap';
import { keepFocus } from './keepFocus';
import styles from './PageStackView.module.css';
import type { PageStack, StackEntry } from './pageStack';
import { isCovered, useShownEntries } from './useShownEntries';

interface PageStackViewProps {
  stack: PageStack;
  /** Renders what is shown while the code of the page at `route` is loading. */
  waiting: ((route?: string) => ReactNode) | null;
  /** Renders what is shown in place of the page at `route` if it fails to load or render. */
  failed: (retry: () => void, route?: string) => ReactNode;
}

/** Renders the open pages. Covered ones are hidden, and keep their state, inputs and scroll. */
export function PageStackView({ stack, waiting, failed }: PageStackViewProps) {
  const { entries, arriving, leaving = [] } = useShownEntries(stack);
  const expected = useExpected(stack);
  useEffect(() => dropSecondTaps(stack), [stack]);
  const isMoving = (entry: StackEntry) => entry === arriving || leaving.includes(entry);
  const isHidden = (index: number) =>
    index >= entries.length || isCovered(entries, index, isMoving);
  return [...entries, ...expected].map((entry, index) => (
    <Activity key={entry.key} mode={isHidden(index) ? 'hidden' : 'visible'}>
      <div
        ref={keepFocus}
        className={entry.overlay ? styles.overlay : styles.page}
        data-arriving={entry === arriving || undefined}
        data-leaving={leaving.includes(entry) || undefined}
        inert={leaving.includes(entry)}
      >
        <CanGoBack value={entry.canGoBack ?? false}>
          <PageBoundary failed={(retry) => failed(retry, entry.route)}>
            <Suspense fallback={waiting?.(entry.route)}>{entry.view}</Suspense>
          </PageBoundary>
        </CanGoBack>
      </div>
    </Activity>
  ));
}

/** The page pre-rendered for a press. It is dropped if the press turns into a scroll. */
function useExpected({ expected }: PageStack): StackEntry[] {
  const entry = useSubject(expected);
  useEffect(() => {
    const forget = () => expected.add(undefined);
    addEventListener('pointercancel', forget);
    return () => removeEventListener('pointercancel', forget);
  }, [expected]);
  return entry ? [entry] : [];
}
