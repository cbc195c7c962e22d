import { useUser } from '@/core/session/user';
import type { ApiBlocStateController } from '@/core/state/stateController';
import { RequireLogin } from '@/features/signIn/RequireLogin';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import type { Shop } from '../record';
import { PurchasesPrompt } from './PurchasesPrompt';

interface PurchasesFrameProps extends Partial<ParentProps> {
  shop: Shop;
  /** What a pull refreshes. */
  state?: Pick<ApiBlocStateController<unknown>, 'getWithCurrentState'>;
}

/** A page of the user's purchases. Signed out, it asks for the login and sends nothing. */
export function PurchasesFrame({ shop, state, children, ...parent }: PurchasesFrameProps) {
  const { isLogin } = useUser();
  const onRefresh = isLogin && state ? () => state.getWithCurrentState() : undefined;
  return (
    <Parent skeleton={shop.skeletons.default} title="خریدهای من" onRefresh={onRefresh} {...parent}>
      <RequireLogin prompt={<PurchasesPrompt />}>{children}</RequireLogin>
    </Parent>
  );
}
