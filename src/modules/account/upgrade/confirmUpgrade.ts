import { waitFor } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { routeOf } from '@/core/router/routeParse';
import { accountModule } from '@/core/session/accountModule';
import type { CurrentAppUser } from '@/core/session/loginRegister';
import { withUser } from '@/core/session/user';
import type { PaymentHandler } from '@/features/payment/paymentHandlers';
import { default_LoginRegister_upgrade_account_structure1 as skeleton } from '../skeletons';
import { upgradeState } from './upgradeState';

const route = routeOf('module', accountModule.directory, 'upgrade_account');

/**
 * Confirms a paid upgrade with the panel; the order is the payer's user id. The first attempt, on
 * return from the bank, is shown on the upgrade page. Later ones run in the background.
 */
const confirmUpgrade: PaymentHandler = async (payer, factorId, justPaid) => {
  const isPayerHere = ({ isLogin, userId }: CurrentAppUser) => isLogin && userId === payer;
  if (!(await withUser(isPayerHere))) return false;
  const checking = upgradeState().checkPurchase(factorId);
  if (justPaid) await showWhile(checking);
  const { succeeded, message } = await checking;
  const isWaiting = succeeded || justPaid;
  if (isWaiting && (await withUser(isPayerHere))) showOutcome(succeeded, message);
  return succeeded;
};

export default confirmUpgrade;

function showWhile(checking: Promise<unknown>): Promise<unknown> {
  if (pageStack.page?.route !== route) void KivRouter.link({ prefix: '' }, route);
  return waitFor(skeleton.design, 'لطفا منتظر بمانید...', checking);
}

/** On another page, the panel's message alone wouldn't say what it is about. */
function showOutcome(succeeded: boolean, message: string): void {
  const text = pageStack.page?.route === route ? message : `ارتقاء حساب کاربری: ${message}`;
  if (message) showSnackBar(text, { lasting: succeeded });
}
