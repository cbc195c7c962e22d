import { createHash, randomUUID } from 'node:crypto';
import { questions as appQuestions } from '../../src/features/profile/questions.ts';

export interface Role {
  id: string;
  name: string;
}

export interface Account {
  id: string;
  username: string;
  password: string;
  sessionKey: string;
  fullname: string;
  profile_image: string | null;
  email: string;
  mobile: string;
  role: Role;
  /** The last day of the role. */
  date_access: string;
  /** The answers to the profile questions, by question id. */
  answers: Record<string, string>;
  /** The codes that were sent and not yet used. */
  codes: { activation?: string; reset?: string };
}

/** The app's profile questions, as the panel describes them. */
export const questions = appQuestions.map((question) => ({
  id: question.name,
  label: question.label,
  required: Number(question.fillType ?? false),
  type: question.fieldType,
  options: question.fieldOptions,
}));

const [gender] = questions;
export const genderId = gender?.id ?? '';
export const genders = gender?.options ?? [];

const ordinaryRole: Role = { id: '5f00000000000000000000ff', name: 'کاربر عادی' };

const userIdOf = (number: number) => `d${String(number).padStart(23, '0')}`;

/** May enter the VIP section. */
export const sampleUser = { id: userIdOf(1), username: 'sample', password: 'sample123' };

/** Has the ordinary role. */
export const guestUser = { id: userIdOf(2), username: 'guest', password: 'guest123' };

export const dayFromNow = (days: number): string =>
  new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** Derived from the name, so that a journey knows it without reading the log. */
export function codeFor(purpose: keyof Account['codes'], username: string): string {
  const hash = createHash('sha256').update(`${purpose} ${username}`).digest();
  return String(10_000 + (hash.readUInt32BE() % 90_000));
}

type NewAccount = Pick<Account, 'username' | 'password' | 'fullname'> & Partial<Account>;

/** The panel's users: two samples, and whoever registers while it runs. */
export class Accounts {
  #all: Account[] = [];

  constructor(readonly vipRoleId: string) {
    const answers = (...texts: string[]) =>
      Object.fromEntries(questions.map(({ id }, index) => [id, texts[index] ?? '']));
    // Fixed session keys keep the samples signed in when the panel restarts.
    this.add({
      ...sampleUser,
      sessionKey: 'sample-session',
      fullname: 'ترنم بادپیما',
      profile_image: '/media/square-6.webp',
      email: 'taranom@example.com',
      mobile: '09120000001',
      role: { id: vipRoleId, name: 'VIP' },
      answers: answers('زن', 'ستاره‌های صبح', 'باران بهاری', 'یکی از دوستانم معرفی کرد.'),
    });
    this.add({
      ...guestUser,
      sessionKey: 'guest-session',
      fullname: 'آرش نیک‌رو',
      answers: answers('مرد', '', '', 'در فروشگاه برنامه‌ها دیدم.'),
    });
  }

  add(given: NewAccount): Account {
    const account: Account = {
      id: userIdOf(this.#all.length + 1),
      sessionKey: randomUUID(),
      profile_image: null,
      email: '',
      mobile: '',
      role: ordinaryRole,
      date_access: dayFromNow(365),
      answers: {},
      codes: {},
      ...given,
    };
    this.#all.push(account);
    return account;
  }

  byId(userId: string): Account | undefined {
    return this.#all.find(({ id }) => id === userId);
  }

  byName(name: string): Account | undefined {
    return this.#all.find(({ username }) => username === name);
  }

  bySession(userId: string, sessionKey: string): Account | undefined {
    const account = this.byId(userId);
    return account?.sessionKey === sessionKey ? account : undefined;
  }
}
