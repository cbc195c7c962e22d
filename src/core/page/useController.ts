import { useEffect } from 'react';
import type { ApiBlocStateController, StateOf } from '../state/stateController';
import { useSubject } from '../state/subject';

/** A page's state: asks for it when the page opens, and redraws on each change. */
export function useController<Res>(controller: ApiBlocStateController<Res>): StateOf<Res> {
  useEffect(() => {
    void controller.getFirstWithLoading();
  }, [controller]);
  return useSubject(controller.subject);
}
