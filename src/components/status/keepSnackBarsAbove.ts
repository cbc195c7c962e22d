import { BlocSubject } from '@/core/state/subject';

const obstacles = new Set<HTMLElement>();

/** The height, in pixels, that snack bars leave free at the bottom of the screen. */
export const snackBarLift = new BlocSubject(0);

function measure(): void {
  const heights = [...obstacles].map(({ offsetHeight }) => offsetHeight);
  snackBarLift.add(heights.reduce((sum, height) => sum + height, 0));
}

/**
 * A `ref` for elements stacked at the bottom of a page. React detaches the refs of a covered page,
 * so only the visible page counts.
 */
export function keepSnackBarsAbove(element: HTMLElement | null): (() => void) | undefined {
  if (!element) return undefined;
  const observer = new ResizeObserver(measure);
  obstacles.add(element);
  observer.observe(element);
  return () => {
    observer.disconnect();
    obstacles.delete(element);
    measure();
  };
}
