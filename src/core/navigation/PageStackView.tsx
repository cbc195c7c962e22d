import {
  Activity,
  addTransitionType,
  Suspense,
  startTransition,
  useLayoutEffect,
  useState,
  ViewTransition,
} from 'react';
import { PageBoundary } from '../page/PageBoundary';
import styles from './PageStackView.module.css';
import type { PageStack, StackEntry } from './pageStack';

interface PageStackViewProps {
  stack: PageStack;
  /** Shown while a page's code is on its way. */
  waiting: React.ReactNode;
  failed: (retry: () => void) => React.ReactNode;
}

/** Draws the open pages. Covered ones stay as they are: hidden, with their inputs and scroll. */
export function PageStackView({ stack, waiting, failed }: PageStackViewProps) {
  const [entries, setEntries] = useState(stack.entries);
  useLayoutEffect(
    () =>
      stack.subject.subscribe(() =>
        startTransition(() => {
          const { entries, move } = stack.subject.value;
          addTransitionType(move);
          setEntries(entries);
        }),
      ),
    [stack],
  );
  return entries.map((entry, index) => (
    <Activity key={entry.key} mode={isCovered(entries, index) ? 'hidden' : 'visible'}>
      <ViewTransition default={entry.overlay ? 'none' : pageMoves}>
        <div className={entry.overlay ? styles.overlay : styles.page}>
          <PageBoundary failed={failed}>
            <Suspense fallback={waiting}>{entry.view}</Suspense>
          </PageBoundary>
        </div>
      </ViewTransition>
    </Activity>
  ));
}

const pageMoves = { push: 'page-push', pop: 'page-pop', default: 'none' };

/** A page is covered by the next page, not by a sheet over it. */
const isCovered = (entries: StackEntry[], index: number): boolean =>
  entries.slice(index + 1).some(({ overlay }) => !overlay);
