import { settings } from '@/settings';
import { dropUserState } from '../state/globalState';
import { BlocSubject } from '../state/subject';
import { tabPreferences } from '../storage/preferences';
import { boxes, type User } from '../storage/records';
import { accountModule } from './accountModule';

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
  /**
   * Counts the signed-in users who have left. What was typed until then is dropped, while a visitor
   * who signs in keeps it.
   */
  departures: new BlocSubject(0),
  loginPath: `module/${accountModule.directory}/main`,
};

const { currentAppUser, departures } = LoginRegisterModule;
const { loginRegister, addressDrafts } = boxes;

let isRestored = false;
/** The key of a session that the panel has refused in this run. */
let refused: string | undefined;

/** Changes the user's encrypted record on the device, which `currentAppUser` follows. */
export const LoginController = {
  /** Signs in the user of the last launch. */
  async restore(): Promise<void> {
    refused = undefined;
    try {
      await loginRegister.open();
      changeUser(storedUser());
    } finally {
      // If the store can't be opened now, a later login must still take effect.
      isRestored = true;
    }
  },

  /** Signs the user in, for later launches too. */
  add(user: User): Promise<void> {
    refused = undefined;
    return change(() => user);
  },

  /** Stores a new session, name, picture or role, unless that user has signed out meanwhile. */
  async update(userId: string | undefined, changes: User): Promise<void> {
    const { isLogin, userId: current } = currentAppUser.value;
    if (!isLogin || current !== userId) return;
    await change((stored) => (stored?.userId === userId ? { ...stored, ...changes } : stored));
  },

  /** Signs the user out. Returns false if the record is still there for the next launch. */
  async remove(): Promise<boolean> {
    await change(() => undefined);
    return !storedUser();
  },

  /** Keeps the record, so the next launch asks the panel about it again. */
  signOutForNow(): void {
    refused = currentAppUser.value.token;
    changeUser();
  },
};

// Another tab may sign in or out too.
loginRegister.subject.subscribe(() => {
  const user = storedUser();
  const isRefused = refused !== undefined && user?.sessionKey === refused;
  if (isRestored && !isRefused && loginRegister.subject.value.status === 'ready') changeUser(user);
});

const storedUser = (): User | undefined => loginRegister.subject.value.records.get(userKey);

/** A change that can't be stored holds for this run. */
async function change(make: (stored?: User) => User | undefined): Promise<void> {
  try {
    await loginRegister.change(userKey, make);
  } catch (error) {
    console.error("The user can't be stored for the next launch:", error);
    const { isLogin, token, ...user } = currentAppUser.value;
    changeUser(make(isLogin ? { ...user, status: 'success', sessionKey: token } : undefined));
  }
  // The next guest must not find the address of the one before.
  void addressDrafts.delete('').catch(() => {});
}

function changeUser(stored?: User): void {
  const { isLogin, userId } = currentAppUser.value;
  const { status, sessionKey, ...user } = stored ?? {};
  if (user.userId !== userId) {
    // At start-up no state is dropped: its requests have waited for the stored user.
    if (isRestored) dropUserState();
    if (isLogin) {
      tabPreferences.clear();
      departures.add(departures.value + 1);
    }
  }
  currentAppUser.add(stored ? { isLogin: true, token: sessionKey, ...user } : signedOut);
}
