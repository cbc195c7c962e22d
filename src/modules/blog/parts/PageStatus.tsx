import type { ReactNode } from 'react';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import styles from './PageStatus.module.css';

interface PageStatusProps<Res> {
  state: ApiBlocStateController<Res>;
  children?: (resData: Res) => ReactNode;
}

/** All of a page's content; until it is there, the loader or the error in the middle of the page. */
export function PageStatus<Res>({ state, children }: PageStatusProps<Res>) {
  const { resData } = useController(state);
  if (resData !== undefined) return children?.(resData);
  return (
    <div className={styles.status}>
      <StateStatusBuilder controller={state}>{() => null}</StateStatusBuilder>
    </div>
  );
}
