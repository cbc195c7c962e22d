/*
 * Sends the username and password with the device's id to the panel, and signs the user in if the
 * reply's status is exactly 'success'. The session is added before the function resolves, so a
 * caller that sees `succeeded` needn't add it.
 */
import * as v from 'valibot';
import { ApiMan } from '@/core/api/apiMan';
import { panelUrl } from '@/core/api/panelUrl';
import { deviceId } from '@/core/device/device';
import { LoginInfo } from '@/core/session/loginInfo';
import { LoginController, LoginRegisterModule } from '@/core/session/loginRegister';

const MainData = v.object({
  status: v.string(),
  msg: v.optional(v.string()),
  login_info: LoginInfo,
});

/** Signs the user in. Gives what the panel says, and whether it let the user in. */
export async function login(username: string, password: string) {
  const module = { type: 'LoginRegister', id: LoginRegisterModule.id } as const;
  const { resData } = await ApiMan.get(
    { url: panelUrl(module, 'login'), schema: MainData },
    {
      username,
      password,
      uuid: await deviceId(),
      active_type_account: 'withoutActive',
      shouldAppend: 'false',
    },
  );
  const succeeded = resData?.status === 'success';
  // `status` stands after the spread, so the reply's own status wins over one inside `login_info`.
  if (succeeded) await LoginController.add({ ...resData.login_info, status: resData.status });
  return { succeeded, message: resData?.msg };
}
