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

/** Grows a row that has just been inserted to its full height. */
export function growIn(row: HTMLElement | null): void {
  if (row) animateHeight(row, { direction: 'reverse' });
}

function animateHeight(row: HTMLElement, options: KeyframeAnimationOptions): Animation {
  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 300;
  const frames = [
    { height: `${row.offsetHeight}px`, overflow: 'hidden' },
    { height: 0, paddingBlock: 0, opacity: 0, overflow: 'hidden' },
  ];
  return row.animate(frames, { duration, easing: 'ease-in-out', ...options });
}
