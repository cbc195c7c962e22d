import { use, useCallback } from 'react';
import { useDesign } from '../design/DesignContext';
import { KivRouter, type LinkOptions } from './kivRouter';
import { LinkPrefix } from './linkPrefix';

/** Follows a route from where the view stands: `link('this/post/5')`. */
export function useLink(): (route: string, options?: LinkOptions) => Promise<unknown> {
  const prefix = use(LinkPrefix);
  const design = useDesign();
  return useCallback(
    (route, options) => KivRouter.link({ prefix, design }, route, options),
    [prefix, design],
  );
}
