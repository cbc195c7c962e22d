import type { ReactNode } from 'react';
import { LoadStatus } from '@/components/status/StateStatusBuilder';
import { useController } from '@/core/page/useController';
import type { ApiBlocStateController } from '@/core/state/stateController';
import styles from './PageStatus.module.css';

interface PageStatusProps<Res> {
  state: ApiBlocStateController<Res>;
  /** Replaces the usual error message. */
  errorText?: string;
  children?: (resData: Res) => ReactNode;
}

/** Renders a page's content once it is loaded, and until then a centred loader or error. */
export function PageStatus<Res>({ state, errorText, children }: PageStatusProps<Res>) {
  const { resData } = useController(state);
  if (resData !== undefined) return children?.(resData);
  return (
    <PageCenter>
      <LoadStatus controller={state} errorText={errorText} />
    </PageCenter>
  );
}

/** Centres a loader or a message in a page that has no other content. */
export function PageCenter({ children }: { children: ReactNode }) {
  return <div className={styles.status}>{children}</div>;
}
