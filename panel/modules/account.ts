/*
 * Answers requests about user accounts. Four maps pair endpoint names with a request shape and a
 * handler, and share one account store. A handler finds the account by name or by session, may
 * change it in place, and replies through accepted or refused, so an expected failure is a
 * returned value, not an exception. A code has to be sent before it can be redeemed: sendCode
 * writes it onto the account, and redeemCode compares and removes it. Password login, activation
 * and a session check all end in signedIn, whose reply holds the session key that later requests
 * present.
 */
import {
  type Account,
  type Accounts,
  codeFor,
  genderId,
  genders,
  questions,
} from '../content/accounts.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import * as Req from './account.requests.ts';

type Log = (line: string) => void;

/**
 * The extra fields are spread last, so a "status" or "msg" among them would replace the one set
 * here. Without extras the spread adds nothing.
 */
export const accepted = (msg: string, more?: object) => ({ status: 'success', msg, ...more });
export const refused = (msg: string, more?: object) => ({ status: 'failed', msg, ...more });

export const sessionEnded = 'نشست شما به پایان رسیده است';
/**
 * One object serves each refusal of this kind, so a caller must not add fields to it.
 */
const unknownUser = refused('کاربری با این نام پیدا نشد');
const wrongCode = refused('کد وارد شده درست نیست');

/** Signing in, registration, the password reset and the profile. Codes go to the log. */
export const accountEndpoints = (accounts: Accounts, log: Log): Endpoints => ({
  ...sessionEndpoints(accounts),
  ...registrationEndpoints(accounts, log),
  ...resetEndpoints(accounts, log),
  ...profileEndpoints(accounts),
});

const sessionEndpoints = (accounts: Accounts): Endpoints => ({
  login: posted(Req.Login, ({ username, password }) => {
    const account = accounts.byName(username);
    // For an unknown name the left side is undefined, which differs from the password sent, so
    // both failures get the same reply. Past this line the account exists.
    if (account?.password !== password) return refused('نام کاربری یا گذرواژه درست نیست');
    return signedIn(account, 'خوش آمدید');
  }),

  checkUserAccessDate: posted(Req.SessionCheck, ({ user_id, session_key }) => {
    const account = accounts.bySession(user_id, session_key);
    // The app ends a session only on a refusal that has a "login_info".
    return account ? signedIn(account, '') : refused(sessionEnded, { login_info: {} });
  }),
});

const registrationEndpoints = (accounts: Accounts, log: Log): Endpoints => ({
  register: posted(Req.Register, ({ inputs }) => {
    const form = Req.readRegistration(inputs);
    const { fullname, username, password } = form;
    if (accounts.byName(username)) return refused('این نام کاربری قبلا ثبت شده است');
    const account = accounts.add({ fullname, username, password, answers: answersOf(form) });
    sendCode(account, 'activation', log);
    return accepted('ثبت نام شما انجام شد. اکنون وارد شوید', { user_id: account.id });
  }),

  activeAccount: posted(Req.Activate, ({ active_code, username }) => {
    const account = accounts.byName(username);
    // The order matters: without an account the second test is not run, and a successful
    // redeemCode uses the code up. An unknown name and a wrong code give the same reply.
    if (!account || !redeemCode(account, 'activation', active_code)) return wrongCode;
    return signedIn(account, 'حساب شما فعال شد');
  }),

  sendNewActiveCode: posted(Req.Resend, ({ username }) => {
    const account = accounts.byName(username);
    if (!account) return unknownUser;
    sendCode(account, 'activation', log);
    return accepted('کد فعال سازی ارسال شد');
  }),
});

const resetEndpoints = (accounts: Accounts, log: Log): Endpoints => ({
  forgotPassword: posted(Req.Forgot, ({ username }) => {
    const account = accounts.byName(username);
    if (!account) return unknownUser;
    sendCode(account, 'reset', log);
    return accepted('کد تغییر کلمه عبور ارسال شد');
  }),

  changePassword: posted(Req.ChangePassword, ({ username, new_password, key }) => {
    const account = accounts.byName(username);
    if (!account || !redeemCode(account, 'reset', key)) return wrongCode;
    account.password = new_password;
    return accepted('کلمه عبور شما تغییر کرد');
  }),
});

const profileEndpoints = (accounts: Accounts): Endpoints => ({
  getUserProfile: posted(Req.GetProfile, ({ user_id, session_key }) => {
    const account = accounts.bySession(user_id, session_key);
    return account ? accepted('', profileOf(account)) : refused(sessionEnded);
  }),

  editUserProfile: posted(Req.EditProfile, ({ user_id, session_key, inputs }) => {
    const form = Req.readProfileForm(inputs);
    const account = accounts.bySession(user_id, session_key);
    if (!account) return refused(sessionEnded);
    account.fullname = form.fullname;
    // An empty password field means "keep the old one".
    account.password = form.password || account.password;
    // Replies expand paths to absolute URLs, so that is what the app sends back.
    account.profile_image = /\/media\/.+/.exec(String(form.profileImage))?.[0] ?? null;
    // Replaces the whole set of answers. A question that the form lacks becomes empty text, and so
    // does a gender position outside the list, so old answers do not survive an incomplete form.
    account.answers = answersOf(form);
    return accepted('اطلاعات شما ذخیره شد');
  }),
});

/**
 * Overwrites an earlier code for the same purpose and leaves the other purpose alone, so a reset
 * request does not disturb a pending activation.
 */
function sendCode(account: Account, purpose: keyof Account['codes'], log: Log): void {
  account.codes[purpose] = codeFor(purpose, account.username);
  log(`The ${purpose} code for "${account.username}" is ${account.codes[purpose]}`);
}

function redeemCode({ codes }: Account, purpose: keyof Account['codes'], code: string): boolean {
  // A code works once: "delete" yields true, which becomes the result, and the next attempt
  // compares with undefined. A wrong code leaves the stored one in place for another try.
  return codes[purpose] === code && delete codes[purpose];
}

/** The gender arrives as the position of its option and is kept as its text. */
const answersOf = (form: Record<string, string>) => ({
  ...Object.fromEntries(questions.map(({ id }) => [id, form[id] ?? ''])),
  [genderId]: genders[Number(form[genderId])] ?? '',
});

const signedIn = (account: Account, msg: string) =>
  accepted(msg, {
    login_info: {
      status: 'success',
      user_id: account.id,
      fullname: account.fullname,
      profile_image: account.profile_image,
      role_id: account.role.id,
      role: account.role.name,
      session_key: account.sessionKey,
      date_access: account.date_access,
      userOrOperator: 'user',
      current_timestamp: Math.floor(Date.now() / 1000),
      username: account.username,
    },
  });

function profileOf({ id, role, answers, ...account }: Account) {
  const { email, mobile, username, fullname, profile_image, date_access } = account;
  const contact = { email, mobile, username, fullname, profile_image };
  // Each question is copied before the user's id and answer are added, so the shared list of
  // questions stays unchanged.
  return {
    user: { id, role_id: role.id, is_login: 1, is_active: 1, ...contact, date_access },
    inputs: questions.map((input) => ({ ...input, user_id: id, answer: answers[input.id] })),
  };
}
