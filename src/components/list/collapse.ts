import { type RefObject, useLayoutEffect } from 'react';

/** Shrinks a row away and then runs `remove`. If it is still there afterwards, it reappears. */
export async function collapseWhile(
  row: HTMLElement | null,
  remove: () => Promise<void>,
): Promise<void> {
  const collapse = row && animateHeight(row, { fill: 'forwards' });
  await collapse?.finished;
  await remove();
  collapse?.cancel();
}

const restoredRows = new Set<string>();

/** Lets the row with this key grow in when it reappears, after its removal has been undone. */
export const growInNext = (key: string): void => void restoredRows.add(key);

export function useGrowIn(row: RefObject<HTMLElement | null>, key: string): void {
  useLayoutEffect(() => {
    if (restoredRows.delete(key) && row.current)
      animateHeight(row.current, { direction: 'reverse' });
  }, [row, key]);
}

function animateHeight(row: HTMLElement, options: KeyframeAnimationOptions): Animation {
  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 300;
  const frames = [
    { height: `${row.offsetHeight}px`, overflow: 'hidden' },
    { height: 0, paddingBlock: 0, opacity: 0, overflow: 'hidden' },
  ];
  return row.animate(frames, { duration, easing: 'ease-in-out', ...options });
}
