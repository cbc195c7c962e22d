import { type ReactNode, useEffect, useRef } from 'react';
import { PanelSlideshow } from '@/components/slideshow/PanelSlideshow';
import { ReachEnd } from '@/components/status/ReachEnd';
import type { SlideshowState } from '@/core/api/panelSlideshow';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import { PageStatus } from './PageStatus';
import { SearchAndMenu } from './SearchAndMenu';

export interface ContentPageProps<Res> extends Omit<ParentProps, 'children'> {
  state: ApiBlocStateController<Res>;
  /** A slideshow above the content. */
  slides?: { controller: SlideshowState; height: number; captions?: boolean };
  children: (resData: Res) => ReactNode;
}

/**
 * A page that shows the reply to one request, with loader, retry, pull-to-refresh and paging. The
 * bar has the menu button, and a search button if the module has a search page, unless `actions` is
 * given.
 */
export function ContentPage<Res>({ state, slides, children, ...parent }: ContentPageProps<Res>) {
  useSlides(slides?.controller);
  const refresh = async () => {
    // The slides report a failure in their own place.
    const [succeeded] = await Promise.all([refreshAll(state), refreshAll(slides?.controller)]);
    return succeeded;
  };
  return (
    <Parent actions={<SearchAndMenu />} onRefresh={refresh} {...parent}>
      <PageStatus state={state}>
        {(resData) => (
          <>
            {slides && <PanelSlideshow {...slides} />}
            {children(resData)}
          </>
        )}
      </PageStatus>
      <ReachEnd controller={state} />
    </Parent>
  );
}

type Refreshable = Pick<ApiBlocStateController<unknown>, 'requests' | 'getWithCurrentState'>;

/**
 * Refreshes the controllers in parallel, except those that the page hasn't needed so far. Returns
 * false if one of them has failed.
 */
export async function refreshAll(...controllers: (Refreshable | undefined)[]): Promise<boolean> {
  const outcomes = await Promise.all(
    controllers.map((each) => !each?.requests || each.getWithCurrentState()),
  );
  return !outcomes.includes(false);
}

/** Requests the slides once per visit, not on a return to the page. Cached ones show meanwhile. */
export function useSlides(slides?: SlideshowState): void {
  const requested = useRef(false);
  useEffect(() => {
    if (requested.current) return;
    requested.current = true;
    void (slides?.resData ? slides.getWithCurrentState() : slides?.getFirstWithLoading());
  }, [slides]);
}
