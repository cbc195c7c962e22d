/*
 * Sends the account's writes to the panel and turns each reply into an `Outcome` that a form can
 * show. All of them go through `write`; `login` and `active` add `openSession`, which accepts a
 * success only with a usable session. Nothing is stored here: the callers decide what the device
 * keeps.
 */
import * as v from 'valibot';
import { ApiMan } from '@/core/api/apiMan';
import { text } from '@/core/api/fields';
import { panelUrl } from '@/core/api/panelUrl';
import { failureOf } from '@/core/api/panelWrite';
import { textForm } from '@/core/api/textForm';
import { deviceId } from '@/core/device/device';
import { accountModule } from '@/core/session/accountModule';
import { hasSession, LoginInfo } from '@/core/session/loginInfo';
import type { CurrentAppUser } from '@/core/session/loginRegister';
import type { User } from '@/core/storage/records';
import { englishNumbers } from '@/core/text/digits';

/** How a write ended. `message` is for the user, and empty if a success came without one. */
export type Outcome<Reply = unknown> =
  { succeeded: true; message: string; reply: Reply } | { succeeded: false; message: string };

type Fields = Record<string, string | undefined>;

/**
 * `text` turns a null message into '', so a success without words still fits.
 */
const verdict = { status: text, msg: text };
const MainData = v.object(verdict);
/**
 * `login_info` may be missing, because a refusal comes without a user and its message must still
 * reach the form.
 */
const LoginData = v.object({ ...verdict, login_info: v.nullish(LoginInfo) });

const CheckPaymentRes = v.object({
  ...verdict,
  newRoleId: text,
  newAccessDate: text,
  newRoleName: text,
});
export type CheckPaymentRes = v.InferOutput<typeof CheckPaymentRes>;

export const failureText = 'خطا! لطفا دوباره تلاش کنید';

const active_type_account = 'withoutActive';

export const accountUrl = (endpoint: string): string => panelUrl(accountModule, endpoint);

/** The panel takes every value as text, in the given order, followed by "shouldAppend". */
export function accountBody(fields: Fields = {}): Record<string, string> {
  // `Object.entries` keeps the order in which the caller wrote the fields, so that order matters.
  // `shouldAppend` follows the spread to come last.
  const texts = Object.entries(fields).map(([key, value]) => [key, textForm(value)]);
  return { ...Object.fromEntries(texts), shouldAppend: 'false' };
}

/** A write succeeds by the reply's "status" alone, whatever the HTTP status. */
async function write<Reply extends { status: string; msg: string }>(
  endpoint: string,
  fields: Fields,
  schema: v.GenericSchema<unknown, Reply>,
): Promise<Outcome<Reply>> {
  // A login can be repeated at will.
  const isWrite = endpoint !== 'login';
  // `isWrite` is true for every endpoint but 'login', and also decides below how a failure is
  // worded.
  const setup = { url: accountUrl(endpoint), schema, isWrite };
  const { resData, unsure } = await ApiMan.get(setup, accountBody(fields));
  if (resData?.status === 'success')
    return { succeeded: true, message: resData.msg, reply: resData };
  // The panel's own message comes first. An empty one falls through to `failureOf`, which hears of
  // an unsure ending only for writes, since a write may have taken effect without its reply
  // arriving.
  const message = resData?.msg || failureOf({ unsure: isWrite && unsure }, failureText);
  return { succeeded: false, message };
}

/**
 * Narrows a success to one that can sign somebody in. Without a user id or a session key it
 * becomes a failure with the general text, and the cause goes to the console only.
 */
async function openSession(endpoint: string, fields: Fields): Promise<Outcome<User>> {
  const outcome = await write(endpoint, fields, LoginData);
  if (!outcome.succeeded) return outcome;
  const { login_info, status } = outcome.reply;
  // The status is added to the user because it stands beside `login_info` in the reply, not in it.
  if (login_info && hasSession(login_info)) return { ...outcome, reply: { ...login_info, status } };
  console.error(`"${endpoint}" reported success without a user id or a session key.`);
  return { succeeded: false, message: failureText };
}

export const login = async (username: string, password: string) =>
  openSession('login', { username, password, uuid: await deviceId(), active_type_account });

/**
 * The whole form travels as one JSON text in `inputs`. The device's id comes last and would
 * replace a field of the same name.
 */
export async function register(form: Fields) {
  const inputs = JSON.stringify({ ...form, device_uuid: await deviceId() });
  return write('register', { inputs }, MainData);
}

export const active = (username: string, code: string) =>
  openSession('activeAccount', { active_code: englishNumbers(code), username });

export const resend = (username: string) => write('sendNewActiveCode', { username }, MainData);

export const forgot = (username: string) =>
  write('forgotPassword', { username, active_type_account }, MainData);

/**
 * The code is sent as `key` here, unlike the `active_code` of an activation.
 */
export function changePassword(username: string, new_password: string, code: string) {
  const fields = { username, active_type_account, new_password, key: englishNumbers(code) };
  return write('changePassword', fields, MainData);
}

/**
 * Takes the user as an argument instead of reading the session, so a save that waited for an
 * upload is still sent for the user who began it. A null picture stays null inside the JSON.
 */
export function edit({ userId, token }: CurrentAppUser, form: Record<string, string | null>) {
  // The form has no dates and no check boxes, but the panel expects their lists.
  const inputs = { inputs: JSON.stringify(form), gregorian: '[]', jalali: '[]', checkbox: '{}' };
  return write('editUserProfile', { user_id: userId, session_key: token, ...inputs }, MainData);
}

/**
 * The field names differ from those of `edit`, which sends `user_id` and `session_key`; they are
 * part of the request, so don't align them.
 */
export const checkUserPayment = ({ userId, token }: CurrentAppUser, factorId: string) =>
  write('checkUserPayment', { userId, factorId, token }, CheckPaymentRes);
