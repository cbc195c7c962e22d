/*
 * Takes the user from a tap on a package to the bank. The purchase passes the question about
 * unconfirmed payments and then the choice of a gateway, and ends without a message if the user
 * backs out of either.
 */
import { openDialog } from '@/components/overlay/overlays';
import { showSnackBar } from '@/components/status/showSnackBar';
import { textForm } from '@/core/api/textForm';
import type { Design } from '@/core/design/design';
import { accountModule } from '@/core/session/accountModule';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { chooseGateway } from '@/features/payment/chooseGateway';
import { payInBrowser } from '@/features/payment/pay';
import type { Package } from './replies';
import { readUnconfirmed, unconfirmedText } from './unconfirmed';
import { upgradeState } from './upgradeState';

const failureText = 'خطا! لطفا دوباره تلاش کنید';
const payAgain = 'پرداخت دوباره';

/** Lets the user choose the gateway, then opens the bank. `confirmUpgrade` handles the return. */
export async function buyPackage(design: Design, offer: Package): Promise<void> {
  if (!(await mayPay(design))) return;
  const sheet = { subtitle: offer.name, cancel: 'بستن' };
  const gateway = await chooseGateway(design, { zarinpal: { use: '1' } }, sheet);
  if (!gateway) return;
  showSnackBar('در حال انتقال برای پرداخت');
  // The null defaults keep these keys in the request, because `JSON.stringify` drops undefined
  // values.
  const { userId, fullname = null, username = null } = LoginRegisterModule.currentAppUser.value;
  const query = {
    gateway,
    paymentRequirements: JSON.stringify({ updateToRoleId: offer.id, updateRoleName: offer.name }),
    user: JSON.stringify({ userId, fullname, username, email: username, mobile: username }),
    amount: textForm(offer.price),
    orderId: '',
    token: '',
    sku: offer.sku,
  };
  // The user id goes along as the order, by which `unconfirmedIn` and `confirmUpgrade` later tell
  // whose payment it is.
  const result = await payInBrowser({ module: accountModule, query, failureText, order: userId });
  if (result.status !== 'failed') return;
  showSnackBar(result.message);
  // The price may have changed.
  void upgradeState().packages.getWithCurrentState();
}

/** Nobody pays a second time unawares while the panel hasn't confirmed the first payment. */
async function mayPay(design: Design): Promise<boolean> {
  if ((await readUnconfirmed()).length === 0) return true;
  const question = {
    message: `${unconfirmedText}. باز هم پرداخت می‌کنید؟`,
    buttons: ['انصراف', payAgain],
  };
  // Only the label of the second button counts as consent. Cancelling, or any other result of the
  // dialog, stops the purchase.
  return (await openDialog(design, question)) === payAgain;
}
