import { use, useCallback } from 'react';
import { DesignContext } from '../design/DesignContext';
import { KivRouter, type LinkOptions } from './kivRouter';
import { LinkPrefix } from './linkPrefix';

/** Follows a route from where the view stands: `link('this/post/5')`. */
export function useLink(): (route: string, options?: LinkOptions) => Promise<unknown> {
  const prefix = use(LinkPrefix);
  const design = use(DesignContext);
  return useCallback(
    (route, options) => KivRouter.link({ prefix, design }, route, options),
    [prefix, design],
  );
}
