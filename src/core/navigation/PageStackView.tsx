import { Activity, type ReactNode, Suspense, useEffect } from 'react';
import { PageBoundary } from '../page/PageBoundary';
import { useSubject } from '../state/subject';
import { CanGoBack } from './canGoBack';
import { dropSecondTaps } from './doubleTap';
import type { PageStack, StackEntry } from './pageStack';
import { StackPage } from './StackPage';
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
  const motionOf = (entry: StackEntry) => {
    if (entry === arriving) return 'arriving';
    return leaving.includes(entry) ? 'leaving' : undefined;
  };
  const isMoving = (entry: StackEntry) => motionOf(entry) !== undefined;
  const isHidden = (index: number) =>
    index >= entries.length || isCovered(entries, index, isMoving);
  const pages = entries.filter(({ overlay }) => !overlay);
  const front = pages.some(isMoving) ? undefined : pages.at(-1);
  return [...entries, ...expected].map((entry, index) => (
    <Activity key={entry.key} mode={isHidden(index) ? 'hidden' : 'visible'}>
      <StackPage stack={stack} entry={entry} motion={motionOf(entry)} isInFront={entry === front}>
        <CanGoBack value={entry.canGoBack ?? false}>
          <PageBoundary failed={(retry) => failed(retry, entry.route)}>
            <Suspense fallback={waiting?.(entry.route)}>{entry.view}</Suspense>
          </PageBoundary>
        </CanGoBack>
      </StackPage>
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
