import { Activity, createContext, type ReactNode, Suspense } from 'react';
import { createRoot } from 'react-dom/client';

/** True inside `warmUp`, where the deferred parts of a page render at once. */
export const IsWarmUp = createContext(false);

/** Long enough for a slow phone to finish the render in its idle time. */
const lifetime = 5000;

/**
 * Renders a page once, outside the document and without its effects, so it requests nothing.
 * Browsers compile a function on its first call, which would otherwise be during the user's tap.
 */
export function warmUp(page: ReactNode): void {
  const root = createRoot(document.createElement('div'), {
    onUncaughtError: (error) => console.warn("A page can't be warmed up:", error),
  });
  root.render(
    <IsWarmUp value>
      <Activity mode="hidden">
        <Suspense>{page}</Suspense>
      </Activity>
    </IsWarmUp>,
  );
  setTimeout(() => root.unmount(), lifetime);
}
