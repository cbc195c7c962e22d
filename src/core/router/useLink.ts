import { use, useCallback, useEffect, useRef } from 'react';
import { DesignContext } from '../design/DesignContext';
import { KivRouter, type LinkOptions } from './kivRouter';
import { LinkPrefix } from './linkPrefix';

/** Returns a function that follows a route from the current page: `link('this/post/5')`. */
export function useLink(): (route: string, options?: LinkOptions) => Promise<unknown> {
  const prefix = use(LinkPrefix);
  const design = use(DesignContext);
  // On a slow phone the second tap of a double tap arrives before the new page covers this one.
  const opened = useRef<string>(undefined);
  return useCallback(
    async (route, options) => {
      if (opened.current === route) return undefined;
      opened.current = route;
      return KivRouter.link({ prefix, design }, route, options).finally(() => {
        opened.current = undefined;
      });
    },
    [prefix, design],
  );
}

/** For a card that leads to a page: that page is rendered between the press and the tap. */
export function usePageLink(route: string, handed: unknown) {
  const prefix = use(LinkPrefix);
  const link = useLink();
  useEffect(() => KivRouter.warmUp(prefix, route, handed), [prefix, route, handed]);
  return {
    onPress: () => KivRouter.expect(prefix, route, handed),
    onTap: () => void link(route, { arguments: handed }),
  };
}
