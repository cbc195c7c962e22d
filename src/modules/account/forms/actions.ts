import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';
import { withUser } from '@/core/session/user';
import { preferences } from '@/core/storage/preferences';
import type { User } from '@/core/storage/records';
import { withPositions } from '@/features/profile/questions';
import type { Outcome } from '../requests';
import * as requests from '../requests';
import { retryPaidUpgrades } from '../upgrade/retryPaidUpgrades';

// What each form sends, and what the device keeps after a success.

const { currentAppUser, departures } = LoginRegisterModule;

type Values<Name extends string> = Record<Name, string>;

/** The account that waits for its activation code, and the one whose password is being reset. */
const registered = 'register_username';
const forgotten = 'forgot_username';

/**
 * Signs in the user whom the panel returns. The reply is dropped if anybody has signed in or out while
 * it was on its way.
 */
async function startSession(request: () => Promise<Outcome<User>>) {
  const visit = () => `${departures.value} ${currentAppUser.value.token}`;
  const before = await withUser(visit);
  const outcome = await request();
  if (visit() !== before) return undefined;
  if (outcome.succeeded) {
    await LoginController.add(outcome.reply);
    void retryPaidUpgrades();
  }
  return outcome;
}

export const login = ({ username, password }: Values<'username' | 'password'>) =>
  startSession(() => requests.login(username, password));

export async function register(values: Values<string>) {
  const outcome = await requests.register(withPositions(values));
  if (outcome.succeeded) preferences.set(registered, values.username ?? '');
  return outcome;
}

export async function activate({ active_code }: Values<'active_code'>) {
  const username = preferences.get(registered) ?? '';
  const outcome = await startSession(() => requests.active(username, active_code));
  if (outcome?.succeeded) preferences.remove(registered);
  return outcome;
}

/** A code may not arrive, and the user then asks for another. */
const keepInput = (outcome: Outcome) => ({ ...outcome, isKept: true });

export async function sendActivateCode({ username }: Values<'username'>) {
  const outcome = await requests.resend(username);
  if (outcome.succeeded) preferences.set(registered, username);
  return keepInput(outcome);
}

export async function forgotPassword({ username }: Values<'username'>) {
  const outcome = await requests.forgot(username);
  if (outcome.succeeded) preferences.set(forgotten, username);
  return keepInput(outcome);
}

export async function changePassword(values: Values<'active_code' | 'new_password'>) {
  const username = preferences.get(forgotten) ?? '';
  const outcome = await requests.changePassword(username, values.new_password, values.active_code);
  if (outcome.succeeded) preferences.remove(forgotten);
  return outcome;
}
