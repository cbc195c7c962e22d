import { accountModule } from '@/core/session/accountModule';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { useSubject } from '@/core/state/subject';
import { attempts } from '@/features/payment/paidOrders';
import { type Payments, readPayments, usePayments } from '@/features/payment/payments';
import { upgradeState } from './upgradeState';

export const unconfirmedText = 'یکی از پرداخت‌های شما هنوز تایید نشده است';

/** The ids of the invoices that the user has paid and that the panel hasn't confirmed. */
function unconfirmedIn(payments?: Payments): string[] {
  const { userId } = LoginRegisterModule.currentAppUser.value;
  const stored = (payments?.paid ?? [])
    .filter(({ moduleType, order }) => moduleType === accountModule.type && order === userId)
    .map(({ factorId }) => factorId);
  const answers = upgradeState().answers.value;
  // One that the device couldn't store is known only from the panel's answer.
  return [...new Set([...stored, ...answers.keys()])].filter((id) => !answers.get(id)?.succeeded);
}

/** The latest one, whether it is being confirmed now, and the panel's last answer about it. */
export function useUnconfirmed() {
  const running = useSubject(attempts);
  const answers = useSubject(upgradeState().answers);
  const factorId = unconfirmedIn(usePayments()).at(-1);
  if (!factorId) return undefined;
  return { isChecking: running.has(factorId), message: answers.get(factorId)?.message };
}

/** Reads the store, because the user may have paid in another tab. */
export const readUnconfirmed = async (): Promise<string[]> =>
  // A store that can't be read has logged why.
  unconfirmedIn(await readPayments().catch(() => undefined));
