import { waitFor } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import { KivRouter, pageStack } from '@/core/router/kivRouter';
import { routeOf } from '@/core/router/routeParse';
import { accountModule } from '@/core/session/accountModule';
import { withUser } from '@/core/session/user';
import type { PaymentHandler } from '@/features/payment/paymentHandlers';
import { default_LoginRegister_upgrade_account_structure1 as skeleton } from '../skeletons';
import { upgradeState } from './upgradeState';

/**
 * Confirms a paid upgrade with the panel; the order is the payer's user id. The first attempt, on
 * return from the bank, is shown on the upgrade page. Later ones run in the background.
 */
const confirmUpgrade: PaymentHandler = async (payer, factorId, justPaid) => {
  if (!(await withUser(({ isLogin, userId }) => isLogin && userId === payer))) return false;
  const checking = upgradeState().checkPurchase(factorId);
  if (justPaid) await showWhile(checking);
  const { succeeded, message } = await checking;
  if (message && (succeeded || justPaid)) showSnackBar(message, { lasting: succeeded });
  return succeeded;
};

export default confirmUpgrade;

function showWhile(checking: Promise<unknown>): Promise<unknown> {
  const route = routeOf('module', accountModule.directory, 'upgrade_account');
  if (pageStack.top?.route !== route) void KivRouter.link({ prefix: '' }, route);
  return waitFor(skeleton.design, 'لطفا منتظر بمانید...', checking);
}
