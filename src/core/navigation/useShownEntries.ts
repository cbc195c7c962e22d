import { useEffect, useLayoutEffect, useState } from 'react';
import type { PageStack, StackEntry, StackMove } from './pageStack';

/** Slightly longer than the animations in PageStackView.module.css. */
const moveTime = 250;

export interface ShownEntries {
  /** The stack's entries, bottom first, plus closed ones that the animation still shows. */
  entries: StackEntry[];
  /** The entry that is animating in. */
  arriving?: StackEntry;
  /** Closed entries that are animating out. */
  leaving?: StackEntry[];
}

/**
 * Returns the entries to render, including animating ones. A new animation ends the previous one.
 */
export function useShownEntries(stack: PageStack): ShownEntries {
  const [shown, setShown] = useState<ShownEntries>({ entries: stack.entries });
  useLayoutEffect(() => {
    let before = stack.entries;
    // No React transition: on a slow phone it would delay the response to the tap.
    return stack.subject.subscribe(() => {
      const { entries, move } = stack.subject.value;
      const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;
      setShown(duringMove(reducedMotion ? 'none' : move, before, entries));
      before = entries;
    });
  }, [stack]);
  useEffect(() => {
    if (!shown.arriving && !shown.leaving) return;
    const timer = setTimeout(() => setShown({ entries: stack.entries }), moveTime);
    return () => clearTimeout(timer);
  }, [shown, stack]);
  return shown;
}

function duringMove(move: StackMove, before: StackEntry[], entries: StackEntry[]): ShownEntries {
  if (move === 'none') return { entries };
  const isClosed = (entry: StackEntry) => !entries.some(({ key }) => key === entry.key);
  const closed = before.filter((entry, index) => isClosed(entry) && !isCovered(before, index));
  if (move === 'pop') return { entries: [...entries, ...closed], leaving: closed };
  // A replaced page stays below its successor until the animation ends.
  const replaced = closed.filter(({ overlay }) => !overlay);
  return {
    entries: [...entries.slice(0, -1), ...replaced, ...entries.slice(-1)],
    arriving: entries.at(-1),
  };
}

/**
 * An entry is covered by a later page, unless that page is still animating. Sheets cover nothing.
 */
export const isCovered = (
  entries: StackEntry[],
  index: number,
  isMoving: (entry: StackEntry) => boolean = () => false,
): boolean => entries.slice(index + 1).some((entry) => !entry.overlay && !isMoving(entry));
