import * as v from 'valibot';
import { ApiMan } from '../api/apiMan';
import { panelUrl } from '../api/panelUrl';
import { textForm } from '../api/textForm';
import { deviceId } from '../device/device';
import type { User } from '../storage/records';
import { LoginInfo } from './loginInfo';
import { LoginController, LoginRegisterModule } from './loginRegister';

const MainData = v.object({ status: v.string(), login_info: LoginInfo });

let restored: Promise<void> | undefined;

/**
 * Signs in the user of the last launch. Whoever needs to know who is there waits for it; the
 * panel's word on whether the session is still valid comes later, and changes the user then.
 */
export function restoreSession(): Promise<void> {
  restored ??= restore();
  return restored;
}

async function restore(): Promise<void> {
  try {
    const user = await LoginController.get();
    if (!user) return;
    LoginController.signInForNow(user);
    void checkUserAccessDate(user);
  } catch (error) {
    console.error("The stored user can't be read:", error);
  }
}

/** Asks the panel again, for a user whose role may have changed meanwhile. */
export async function checkSessionAgain(): Promise<void> {
  const user = await LoginController.get();
  if (user) await checkUserAccessDate(user);
}

async function checkUserAccessDate(user: User): Promise<void> {
  const { currentAppUser, id } = LoginRegisterModule;
  const asked = currentAppUser.value;
  const url = panelUrl({ type: 'LoginRegister', id }, 'checkUserAccessDate');
  const { resData } = await ApiMan.get({ url, schema: MainData }, await request(user));
  // Who signed in or out meanwhile knows better than this reply.
  if (!resData || currentAppUser.value !== asked) return;
  const { status, login_info } = resData;
  if (status === 'success') await LoginController.add({ ...login_info, status });
  else if (status !== 'done') LoginController.signOutForNow();
}

const request = async ({ userId, sessionKey, dateAccess }: User) => ({
  user_id: textForm(userId),
  session_key: textForm(sessionKey),
  date_access: textForm(dateAccess),
  active_type_account: 'withoutActive',
  uuid: await deviceId(),
  shouldAppend: 'false',
});
