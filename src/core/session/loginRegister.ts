import { settings } from '@/settings';
import { GlobalState } from '../state/globalState';
import { BlocSubject } from '../state/subject';
import { boxes, type User } from '../storage/records';

/** The user of the app. Signed out, only `isLogin` is set. */
export interface CurrentAppUser extends Omit<User, 'status' | 'sessionKey'> {
  isLogin: boolean;
  /** The session key. */
  token?: string;
}

const signedOut: CurrentAppUser = { isLogin: false };
const userKey = `user_${settings.appId}`;

export const LoginRegisterModule = {
  currentAppUser: new BlocSubject(signedOut),
  /** The panel's id of the account module. */
  id: '57c3e53340b5c75506238ae0',
  loginPath: 'module/xn_ymcds4a/main',
};

const { currentAppUser } = LoginRegisterModule;

/**
 * Changes the user and keeps the encrypted record on the device in sync. A change takes effect at
 * once, even if it can't be stored.
 */
export const LoginController = {
  get: () => boxes.loginRegister.get(userKey),

  /** Signs in the user of the last launch. No state is dropped: requests have waited for this. */
  restore(user: User): void {
    currentAppUser.add(signedIn(user));
  },

  /** Signs the user in, for later launches too. */
  async add(user: User): Promise<void> {
    changeUser(signedIn(user));
    try {
      await boxes.loginRegister.put(userKey, user);
    } catch (error) {
      console.error("The user can't be stored for the next launch:", error);
    }
  },

  /** Stores a new name, picture or role, unless that user has signed out meanwhile. */
  async update(userId: string | undefined, changes: User): Promise<void> {
    const { isLogin, token, ...user } = currentAppUser.value;
    if (!isLogin || user.userId !== userId) return;
    await LoginController.add({ ...user, status: 'success', sessionKey: token, ...changes });
  },

  /** Signs the user out. Returns false if the record is still there for the next launch. */
  async remove(): Promise<boolean> {
    LoginController.signOutForNow();
    try {
      await boxes.loginRegister.delete(userKey);
    } catch (error) {
      console.error("The stored user can't be removed:", error);
    }
    return !boxes.loginRegister.subject.value.records.has(userKey);
  },

  /** Keeps the record, so the next launch asks the panel about it again. */
  signOutForNow(): void {
    changeUser(signedOut);
  },
};

function signedIn({ status, sessionKey, ...user }: User): CurrentAppUser {
  return { isLogin: true, token: sessionKey, ...user };
}

function changeUser(user: CurrentAppUser): void {
  if (user.userId !== currentAppUser.value.userId) GlobalState.dropUserState();
  currentAppUser.add(user);
}
