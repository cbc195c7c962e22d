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
import { keepFocus } from './keepFocus';
import styles from './PageStackView.module.css';
import type { PageStack, StackEntry } from './pageStack';
import './transitions.css';

interface PageStackViewProps {
  stack: PageStack;
  /** Shown while a page's code is on its way. */
  waiting: React.ReactNode;
  failed: (retry: () => void) => React.ReactNode;
}

/** Draws the open pages. Covered ones stay as they are: hidden, with their inputs and scroll. */
export function PageStackView({ stack, waiting, failed }: PageStackViewProps) {
  const [entries, setEntries] = useState(stack.entries);
  useLayoutEffect(() => {
    const draw = () =>
      startTransition(() => {
        const { entries, move } = stack.subject.value;
        addTransitionType(move);
        setEntries(entries);
      });
    // React animates nothing that begins within the browser's own event of going back.
    return stack.subject.subscribe(() => setTimeout(draw));
  }, [stack]);
  return entries.map((entry, index) => (
    <Activity key={entry.key} mode={isCovered(entries, index) ? 'hidden' : 'visible'}>
      <ViewTransition {...(entry.overlay ? overlayMoves : pageMoves)}>
        <div ref={keepFocus} className={entry.overlay ? styles.overlay : styles.page}>
          <PageBoundary failed={failed}>
            <Suspense fallback={waiting}>{entry.view}</Suspense>
          </PageBoundary>
        </div>
      </ViewTransition>
    </Activity>
  ));
}

/** Their names are those in transitions.css. The upper page moves, the lower one keeps still. */
const pageMoves = {
  default: 'none',
  enter: { push: 'page-arrive', default: 'still' },
  exit: { pop: 'page-leave', default: 'still' },
};

/** A sheet or a dialog comes in its own way. When it is closed it is gone: its picture leaves. */
const overlayMoves = {
  default: 'none',
  enter: { pop: 'still', default: 'none' },
  exit: { pop: 'overlay-leave', default: 'still' },
};

/** A page is covered by the next page, not by a sheet over it. */
const isCovered = (entries: StackEntry[], index: number): boolean =>
  entries.slice(index + 1).some(({ overlay }) => !overlay);
