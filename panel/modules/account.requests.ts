/*
 * Describes which bodies the account requests may have; the schemas are strict, so unknown fields
 * are refused. Registering and editing a profile carry a second JSON document in the string
 * `inputs`, which the outer schema accepts as any text. That string has to go through
 * `readRegistration` or `readProfileForm`, which throw a `Refusal` if it doesn't fit. `read` also
 * compares key order, so the order of fields here matters.
 */
import * as v from 'valibot';
import { genderId, questions } from '../content/accounts.ts';
import { read } from '../endpoint.ts';

const text = v.string();
const filled = v.pipe(text, v.nonEmpty());
const username = v.pipe(text, v.minLength(3));
const password = v.pipe(text, v.minLength(6));
const active_type_account = v.literal('withoutActive');

/** Every account request ends with "shouldAppend". */
const request = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.strictObject({ ...entries, shouldAppend: v.literal('false') });

/** A form as a JSON string: its own fields, the profile questions, then `after`. */
const inputs = <Own extends v.ObjectEntries>(own: Own, after: v.ObjectEntries = {}) => {
  // An optional question may be answered with an empty string, but its key must still be there.
  const answers = Object.fromEntries(
    questions.map(({ id, required }) => [id, required ? filled : text]),
  );
  const gender = { [genderId]: v.picklist(['0', '1', '2']) };
  // The order of these spreads is the key order that the form must have.
  const schema = v.strictObject({ ...own, ...answers, ...gender, ...after });
  return (json: string) =>
    read(schema as v.GenericSchema, json) as Record<keyof Own, string> & Record<string, string>;
};

export const readRegistration = inputs(
  { fullname: filled, username, password },
  { device_uuid: text },
);

/**
 * An empty password passes here, while any other needs six characters.
 */
export const readProfileForm = inputs({
  fullname: filled,
  profileImage: v.nullable(text),
  password: v.union([v.literal(''), password]),
});

/**
 * No minimum lengths here, so a short password isn't refused as malformed.
 */
export const Login = request({ username: text, password: text, uuid: text, active_type_account });
export const Register = request({ inputs: text });
export const Activate = request({ active_code: text, username: text });
export const Resend = request({ username: text });
export const Forgot = request({ username: text, active_type_account });
export const ChangePassword = request({
  username: text,
  active_type_account,
  new_password: password,
  key: text,
});

const session = { user_id: text, session_key: text };

export const SessionCheck = request({
  ...session,
  date_access: text,
  active_type_account,
  uuid: text,
});
export const GetProfile = request(session);
export const EditProfile = request({
  ...session,
  inputs: text,
  gregorian: v.literal('[]'),
  jalali: v.literal('[]'),
  checkbox: v.literal('{}'),
});

export const Packages = request({});
export const GetFactors = request({ userId: text, token: text });
export const CheckPayment = request({ userId: text, factorId: text, token: text });
