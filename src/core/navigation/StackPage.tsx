import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import styles from './PageStackView.module.css';
import { announcePage, keepFocus } from './pageFocus';
import type { PageStack, StackEntry } from './pageStack';

interface StackPageProps {
  stack: PageStack;
  entry: StackEntry;
  motion?: 'arriving' | 'leaving';
  /** The page in view, apart from a sheet or dialog over it. Unset while pages are moving. */
  isInFront: boolean;
  children: ReactNode;
}

/** The box of an open page, sheet or dialog. */
export function StackPage({ stack, entry, motion, isInFront, children }: StackPageProps) {
  const box = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => (box.current ? keepFocus(box.current) : undefined), []);
  useEffect(() => {
    if (!isInFront || !box.current) return undefined;
    // The browser announces the first page itself, and a dialog keeps the focus.
    const mayFocus = () => stack.subject.value.move !== 'none' && stack.top === entry;
    return announcePage(box.current, { hasRoute: entry.route !== undefined, mayFocus });
  }, [isInFront, stack, entry]);
  return (
    <div
      ref={box}
      className={entry.overlay ? styles.overlay : styles.page}
      data-arriving={motion === 'arriving' || undefined}
      data-leaving={motion === 'leaving' || undefined}
      inert={motion === 'leaving'}
    >
      {children}
    </div>
  );
}
