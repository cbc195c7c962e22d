import { showSnackBar } from '@/components/status/showSnackBar';
import { textForm } from '@/core/api/textForm';
import type { Design } from '@/core/design/design';
import { accountModule } from '@/core/session/accountModule';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { chooseGateway } from '@/features/payment/chooseGateway';
import { payInBrowser } from '@/features/payment/pay';
import { failureText } from '../requests';
import type { Package } from './replies';

/** Lets the user choose the gateway, then opens the bank. `confirmUpgrade` handles the return. */
export async function buyPackage(design: Design, offer: Package): Promise<void> {
  const sheet = { subtitle: offer.name, cancel: 'بستن' };
  const gateway = await chooseGateway(design, { zarinpal: { use: '1' } }, sheet);
  if (!gateway) return;
  showSnackBar('در حال انتقال برای پرداخت');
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
  const result = await payInBrowser({ module: accountModule, query, failureText, order: userId });
  if (result.status === 'failed') showSnackBar(result.message);
}
