import { useUser } from '@/core/session/user';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { RequireLogin } from '@/features/signIn/RequireLogin';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import { shopDefault } from '../skeletons';
import { PurchasesPrompt } from './PurchasesPrompt';

interface PurchasesFrameProps extends Partial<ParentProps> {
  /** What a pull refreshes. */
  state?: Pick<ApiBlocStateController<unknown>, 'getWithCurrentState'>;
}

/** A page of the user's purchases. Signed out, it asks for the login and sends nothing. */
export function PurchasesFrame({ state, children, ...parent }: PurchasesFrameProps) {
  const { isLogin } = useUser();
  const onRefresh = isLogin && state ? () => state.getWithCurrentState() : undefined;
  return (
    <Parent skeleton={shopDefault} title="خریدهای من" onRefresh={onRefresh} {...parent}>
      <RequireLogin prompt={<PurchasesPrompt />}>{children}</RequireLogin>
    </Parent>
  );
}
