import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';
import { withUser } from '@/core/session/user';
import { perUser } from '@/core/state/globalState';
import { ApiBlocStateController } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
import type { User } from '@/core/storage/records';
import {
  accountBody,
  accountUrl,
  type CheckPaymentRes,
  checkUserPayment,
  type Outcome,
} from '../requests';
import { GetFactorsRes, MainData } from './replies';

export const upgradeState = perUser(() => new UpgradeAccountController());

/** The packages for sale, the user's invoices and the confirmation of a payment. */
class UpgradeAccountController {
  readonly packages = new ApiBlocStateController({
    apiSetuper: { url: accountUrl('accountsForSale'), schema: MainData },
    request: () => accountBody(),
  });

  readonly invoices = new ApiBlocStateController({
    apiSetuper: { url: accountUrl('getUserFactors'), schema: GetFactorsRes },
    request: () => withUser(({ userId, token }) => accountBody({ userId, token })),
  });

  /** The panel's latest answers about paid invoices, by invoice id. */
  readonly answers = new BlocSubject<ReadonlyMap<string, Outcome>>(new Map());

  /** True from a confirmation until the page has shown its invoice. */
  readonly hasNewInvoice = new BlocSubject(false);

  /** Asks the panel to confirm a paid invoice, and stores the role that it grants. */
  async checkPurchase(factorId: string) {
    const user = LoginRegisterModule.currentAppUser.value;
    const outcome = await checkUserPayment(user, factorId);
    this.answers.add(new Map(this.answers.value).set(factorId, outcome));
    if (!outcome.succeeded) return outcome;
    await LoginController.update(user.userId, roleOf(outcome.reply));
    this.hasNewInvoice.add(true);
    void this.invoices.getWithLoading();
    return outcome;
  }
}

/** Fields that the reply omits keep their values. */
const roleOf = ({ newRoleId, newRoleName, newAccessDate }: CheckPaymentRes): User => ({
  ...(newRoleId && { roleId: newRoleId }),
  ...(newRoleName && { role: newRoleName }),
  ...(newAccessDate && { dateAccess: newAccessDate }),
});
