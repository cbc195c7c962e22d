import {
  Activity,
  addTransitionType,
  Suspense,
  startTransition,
  useEffect,
  useLayoutEffect,
  useState,
  ViewTransition,
} from 'react';
import { PageBoundary } from '../page/PageBoundary';
import { useSubject } from '../state/subject';
import { CanGoBack } from './canGoBack';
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
  const { entries, arriving } = useShownEntries(stack);
  const expected = useExpected(stack);
  const isHidden = (index: number) =>
    index >= entries.length || isCovered(entries, index, arriving);
  return [...entries, ...expected].map((entry, index) => (
    <Activity key={entry.key} mode={isHidden(index) ? 'hidden' : 'visible'}>
      <ViewTransition {...(entry.overlay ? overlayMoves : pageMoves)}>
        <div
          ref={keepFocus}
          className={entry.overlay ? styles.overlay : styles.page}
          data-arriving={(entry === arriving && !entry.overlay) || undefined}
        >
          <CanGoBack value={entry.canGoBack ?? false}>
            <PageBoundary failed={failed}>
              <Suspense fallback={waiting}>{entry.view}</Suspense>
            </PageBoundary>
          </CanGoBack>
        </div>
      </ViewTransition>
    </Activity>
  ));
}

/** Drawn while the finger is still on the glass. One that begins to scroll meant no page. */
function useExpected({ expected }: PageStack): StackEntry[] {
  const entry = useSubject(expected);
  useEffect(() => {
    const forget = () => expected.add(undefined);
    addEventListener('pointercancel', forget);
    return () => removeEventListener('pointercancel', forget);
  }, [expected]);
  return entry ? [entry] : [];
}

interface ShownEntries {
  entries: StackEntry[];
  /** Still on its way over the page below. */
  arriving?: StackEntry;
}

function useShownEntries(stack: PageStack): ShownEntries {
  const [shown, setShown] = useState<ShownEntries>({ entries: stack.entries });
  useLayoutEffect(() => {
    const draw = () => {
      const { entries, move } = stack.subject.value;
      // React's transitions take a slow phone too long to answer a tap with.
      const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
      if (move === 'push') return setShown({ entries, arriving: isStill ? undefined : stack.top });
      startTransition(() => {
        addTransitionType(move);
        setShown({ entries });
      });
    };
    // A push is drawn within its tap. The rest waits: React animates nothing that begins within
    // the browser's own event of going back.
    return stack.subject.subscribe(() =>
      stack.subject.value.move === 'push' ? draw() : setTimeout(draw),
    );
  }, [stack]);
  const { arriving } = shown;
  useEffect(() => {
    if (!arriving) return;
    const timer = setTimeout(() => setShown(({ entries }) => ({ entries })), arrivalTime);
    return () => clearTimeout(timer);
  }, [arriving]);
  return shown;
}

/** A little longer than the move in transitions.css. */
const arrivalTime = 250;

/** Their names are those in transitions.css. The upper page moves, the lower one keeps still. */
const pageMoves = {
  default: 'none',
  enter: { replace: 'page-arrive', default: 'still' },
  exit: { pop: 'page-leave', default: 'still' },
};

/** A sheet or a dialog comes in its own way. When it is closed it is gone: its picture leaves. */
const overlayMoves = {
  default: 'none',
  enter: { pop: 'still', default: 'none' },
  exit: { pop: 'overlay-leave', default: 'still' },
};

/** A page is covered by the next page that has arrived, not by a sheet over it. */
const isCovered = (entries: StackEntry[], index: number, arriving?: StackEntry): boolean =>
  entries.slice(index + 1).some((entry) => !entry.overlay && entry !== arriving);
