import * as v from 'valibot';
import type { User } from '../storage/records';

/** The panel sends null for missing values, such as a profile picture. */
const unlessUnset = <Value>(schema: v.GenericSchema<Value>) =>
  v.pipe(
    v.nullish(schema, null),
    v.transform((value) => value ?? undefined),
  );

const text = unlessUnset(v.string());

/** Parses the user in the account module's replies into the stored `User` record. */
export const LoginInfo = v.pipe(
  v.object({
    user_id: text,
    fullname: text,
    username: text,
    profile_image: text,
    role_id: text,
    role: text,
    session_key: text,
    date_access: text,
    userOrOperator: text,
    current_timestamp: unlessUnset(v.pipe(v.number(), v.integer())),
  }),
  v.transform(
    (info): User => ({
      userId: info.user_id,
      fullname: info.fullname,
      username: info.username,
      profileImage: info.profile_image,
      roleId: info.role_id,
      role: info.role,
      sessionKey: info.session_key,
      dateAccess: info.date_access,
      userOrOperator: info.userOrOperator,
      currentTimestamp: info.current_timestamp,
    }),
  ),
);

/** A reply may say "success" and still lack what every later request needs. */
export const hasSession = ({ userId, sessionKey }: User): boolean => Boolean(userId && sessionKey);
