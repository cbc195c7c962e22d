import { useEffect } from 'react';
import type { ApiBlocStateController, StateOf } from '../state/stateController';
import { useSubject } from '../state/subject';

/** Loads a controller's data when the page opens, and returns its state, re-rendering on change. */
export function useController<Res>(controller: ApiBlocStateController<Res>): StateOf<Res> {
  useEffect(() => {
    void controller.getFirstWithLoading();
  }, [controller]);
  return useSubject(controller.subject);
}
