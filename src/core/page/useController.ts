import { useEffect, useRef } from 'react';
import type { ApiBlocStateController, StateOf } from '../state/stateController';
import { useSubject } from '../state/subject';

/**
 * Loads a controller's data when the page opens, and returns its state, re-rendering on change. A
 * return from a covering page requests only what has failed to load.
 */
export function useController<Res>(controller: ApiBlocStateController<Res>): StateOf<Res> {
  const opened = useRef<ApiBlocStateController<Res>>(null);
  useEffect(() => {
    if (opened.current === controller && controller.resData !== undefined) return;
    opened.current = controller;
    void controller.getFirstWithLoading();
  }, [controller]);
  return useSubject(controller.subject);
}
