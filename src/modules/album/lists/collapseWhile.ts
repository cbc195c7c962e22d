/** Shrinks an element away and then runs `remove`. If it is still there afterwards, it reappears. */
export async function collapseWhile(
  element: HTMLElement | null,
  remove: () => Promise<void>,
): Promise<void> {
  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 300;
  const collapse = element?.animate(
    { height: [`${element.offsetHeight}px`, '0'], opacity: [1, 0], overflow: ['hidden', 'hidden'] },
    { duration, easing: 'ease-in-out', fill: 'forwards' },
  );
  await collapse?.finished;
  await remove();
  collapse?.cancel();
}
