import { Activity, createContext, type ReactNode, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { nextIdle } from './idle';

/** True inside `warmUp`, where the deferred parts of a page render at once. */
export const IsWarmUp = createContext(false);

/** Long enough for a slow phone to finish the render in its idle time. */
const lifetime = 5000;

/**
 * Renders a page once, out of sight and without its effects, so it requests nothing. Browsers compile
 * a function on its first call and measure a font on its first use, which would otherwise be during
 * the user's tap.
 */
export function warmUp(page: ReactNode): void {
  const stage = document.createElement('div');
  const root = createRoot(stage, {
    onUncaughtError: (error) => console.warn("A page can't be warmed up:", error),
  });
  root.render(
    <IsWarmUp value>
      <Activity mode="hidden">
        <Suspense>{page}</Suspense>
      </Activity>
    </IsWarmUp>,
  );
  new MutationObserver((_, observer) => {
    observer.disconnect();
    void nextIdle().then(() => layOut(stage));
  }).observe(stage, { childList: true });
  setTimeout(() => root.unmount(), lifetime);
}

/** Lays out a hidden page, all in one task, so that it never appears and loads no pictures. */
function layOut(stage: HTMLElement): void {
  const page = stage.firstElementChild as HTMLElement | null;
  page?.style.removeProperty('display');
  stage.style.cssText = 'position: fixed; inset: 0; contain: strict; visibility: hidden';
  document.body.append(stage);
  stage.getBoundingClientRect();
  stage.remove();
}
