import { LoginController } from '@/core/session/loginRegister';
import { preferences } from '@/core/storage/preferences';
import type { User } from '@/core/storage/records';
import { withPositions } from '@/features/profile/questions';
import * as requests from '../requests';
import { retryPaidUpgrades } from '../upgrade/retryPaidUpgrades';

// What each form sends, and what the device keeps after a success.

type Values<Name extends string> = Record<Name, string>;

/** The account that waits for its activation code, and the one whose password is being reset. */
const registered = 'register_username';
const forgotten = 'forgot_username';

async function startSession(user: User): Promise<void> {
  await LoginController.add(user);
  void retryPaidUpgrades();
}

export async function login({ username, password }: Values<'username' | 'password'>) {
  const outcome = await requests.login(username, password);
  if (outcome.succeeded) await startSession(outcome.reply);
  return outcome;
}

export async function register(values: Values<string>) {
  const outcome = await requests.register(withPositions(values));
  if (outcome.succeeded) preferences.set(registered, values.username ?? '');
  return outcome;
}

export async function activate({ active_code }: Values<'active_code'>) {
  const outcome = await requests.active(preferences.get(registered) ?? '', active_code);
  if (!outcome.succeeded) return outcome;
  preferences.remove(registered);
  await startSession(outcome.reply);
  return outcome;
}

export async function sendActivateCode({ username }: Values<'username'>) {
  const outcome = await requests.resend(username);
  if (outcome.succeeded) preferences.set(registered, username);
  return outcome;
}

export async function forgotPassword({ username }: Values<'username'>) {
  const outcome = await requests.forgot(username);
  if (outcome.succeeded) preferences.set(forgotten, username);
  return outcome;
}

export async function changePassword(values: Values<'active_code' | 'new_password'>) {
  const username = preferences.get(forgotten) ?? '';
  const outcome = await requests.changePassword(username, values.new_password, values.active_code);
  if (outcome.succeeded) preferences.remove(forgotten);
  return outcome;
}
