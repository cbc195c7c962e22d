import * as v from 'valibot';
import { ApiMan } from '../api/apiMan';
import { panelUrl } from '../api/panelUrl';
import { textForm } from '../api/textForm';
import { deviceId } from '../device/device';
import { LazyValue } from '../page/lazyValue';
import { accountModule } from './accountModule';
import { hasSession, LoginInfo } from './loginInfo';
import { type CurrentAppUser, LoginController, LoginRegisterModule } from './loginRegister';

const MainData = v.object({ status: v.string(), login_info: LoginInfo });

const restored = new LazyValue(restore);

/**
 * Signs in the user of the last launch, once. It doesn't wait for the panel: if the session has
 * ended, the user is signed out when the reply arrives.
 */
export const restoreSession = (): Promise<void> => restored.load();

/** For a render: suspends until `restoreSession` has finished. */
export const suspendUntilRestored = (): void => restored.read();

async function restore(): Promise<void> {
  try {
    await LoginController.restore();
    void checkUserAccessDate();
  } catch (error) {
    console.error("The stored user can't be read:", error);
  }
}

/** Asks the panel whether the session is still valid, and for the user's current role. */
export async function checkUserAccessDate(): Promise<void> {
  const { currentAppUser } = LoginRegisterModule;
  const user = currentAppUser.value;
  if (!user.isLogin) return;
  const url = panelUrl(accountModule, 'checkUserAccessDate');
  const { resData, statusCode } = await ApiMan.get({ url, schema: MainData }, request(user));
  // A server error says nothing about the session, and a change of user meanwhile outdates the reply.
  if (!resData || statusCode >= 500 || currentAppUser.value.token !== user.token) return;
  const { status, login_info } = resData;
  if (status === 'done') return;
  if (status !== 'success') LoginController.signOutForNow();
  else if (hasSession(login_info))
    await LoginController.update(user.userId, { ...login_info, status });
}

const request = async ({ userId, token, dateAccess }: CurrentAppUser) => ({
  user_id: textForm(userId),
  session_key: textForm(token),
  date_access: textForm(dateAccess),
  active_type_account: 'withoutActive',
  uuid: await deviceId(),
  shouldAppend: 'false',
});
