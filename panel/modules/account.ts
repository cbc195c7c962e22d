import * as v from 'valibot';
import { type Endpoints, posted } from '../endpoint.ts';

const text = v.string();
const withoutActive = v.literal('withoutActive');
const shouldAppend = v.literal('false');

const LoginRequest = v.strictObject({
  username: text,
  password: text,
  uuid: text,
  active_type_account: withoutActive,
  shouldAppend,
});

const SessionCheckRequest = v.strictObject({
  user_id: text,
  session_key: text,
  date_access: text,
  active_type_account: withoutActive,
  uuid: text,
  shouldAppend,
});

/** The panel's one user, who may enter the VIP section. */
export const sampleUser = { username: 'sample', password: 'sample123' };

export function accountEndpoints(vipRoleId: string): Endpoints {
  const signedIn = (msg: string) => ({
    status: 'success',
    msg,
    login_info: {
      status: 'success',
      user_id: 'd00000000000000000000001',
      fullname: 'ترنم بادپیما',
      profile_image: '/media/square-6.webp',
      role_id: vipRoleId,
      role: 'VIP',
      session_key: 'sample-session',
      date_access: '2027-12-31',
      userOrOperator: 'user',
      current_timestamp: Math.floor(Date.now() / 1000),
      username: sampleUser.username,
    },
  });
  return {
    login: posted(LoginRequest, ({ username, password }) =>
      username === sampleUser.username && password === sampleUser.password
        ? signedIn('خوش آمدید')
        : refused('نام کاربری یا گذرواژه درست نیست'),
    ),
    checkUserAccessDate: posted(SessionCheckRequest, ({ user_id, session_key }) => {
      const reply = signedIn('');
      const { login_info } = reply;
      const isKnown = user_id === login_info.user_id && session_key === login_info.session_key;
      return isKnown ? reply : refused('نشست شما به پایان رسیده است');
    }),
  };
}

/** The app can only read a refusal that has a "login_info" too. */
const refused = (msg: string) => ({ status: 'failed', msg, login_info: {} });
