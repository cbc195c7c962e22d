import { settings } from '@/settings';
import { BlocSubject } from '../state/subject';
import { boxes, type User } from '../storage/records';

/** The user of the app. Signed out, only `isLogin` says anything. */
export interface CurrentAppUser {
  isLogin: boolean;
  username?: string;
  userId?: string;
  roleId?: string;
  /** The session key. */
  token?: string;
  fullname?: string;
  profileImage?: string;
  role?: string;
  dateAccess?: string;
  userOrOperator?: string;
  currentTimestamp?: number;
}

const signedOut: CurrentAppUser = { isLogin: false };
const userKey = `user_${settings.appId}`;

export const LoginRegisterModule = {
  currentAppUser: new BlocSubject(signedOut),
  /** The panel's id of the account module. */
  id: '57c3e53340b5c75506238ae0',
  loginPath: 'module/xn_ymcds4a/main',
  /** Where to go on after the next login; empty for the home page. */
  forceRedirect: '',
};

/** The signed-in user's record, on this device only and encrypted. */
export const LoginController = {
  get: () => boxes.loginRegister.get(userKey),

  /** Signs the user in, now and for the launches to come; also stores what changed in a profile. */
  async add(user: User): Promise<void> {
    try {
      await boxes.loginRegister.put(userKey, user);
    } catch (error) {
      console.error('The next launch will ask for the login again:', error);
    }
    LoginController.signInForNow(user);
  },

  /** Signs the user out for good. */
  async remove(): Promise<void> {
    await boxes.loginRegister.delete(userKey);
    LoginController.signOutForNow();
  },

  signInForNow({ status, sessionKey, ...user }: User): void {
    LoginRegisterModule.currentAppUser.add({ isLogin: true, token: sessionKey, ...user });
  },

  /** The record stays: the next launch asks the panel about it again. */
  signOutForNow(): void {
    LoginRegisterModule.currentAppUser.add(signedOut);
  },
};
