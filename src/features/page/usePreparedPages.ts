import { useEffect } from 'react';
import { KivRouter } from '@/core/router/kivRouter';
import type { ModuleInstance } from '@/core/router/moduleTemplate';

/** Prefetches the code of an instance's pages, in the given order, while the user is reading. */
export function usePreparedPages({ directory }: ModuleInstance, kinds: readonly string[]): void {
  useEffect(
    () => KivRouter.prepare(kinds.map((kind) => `module/${directory}/${kind}`)),
    [directory, kinds],
  );
}
