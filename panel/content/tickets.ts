/*
 * Keeps support tickets in memory, in one array for all users, and reads them for one user at a
 * time. `page` and `find` both go through `#of`, so neither reaches a ticket of somebody else.
 * `open` puts a ticket at the front and then appends its first two messages through `addMessage`,
 * so tickets run newest first but the messages inside them oldest first.
 */
import { dated } from './dates.ts';
import { findById, idOf } from './ids.ts';

/** The author of a message. */
export interface Writer {
  who_answer_id: string;
  who_answer: string;
  name: string;
  profile_image: string;
}

interface Ticket {
  id: string;
  who_add_ticket: string;
  title: string;
  text: string;
  priority: string;
  status: string;
  date: string;
  /**
   * The first message repeats the ticket's own `text`. Each one holds a copy of its writer's
   * fields, so a later change of name or picture doesn't reach old messages.
   */
  commonAnswers: (Writer & { answer: string; attachment: string; date: string })[];
}

type NewTicket = Pick<Ticket, 'title' | 'text' | 'priority'>;

export const departments = ['پشتیبانی فنی', 'فروش و پرداخت', 'پیشنهاد و همکاری'].map(
  (name, index) => ({ id: idOf('support', 'department', index + 1), name, access_role: [] }),
);

const admin: Writer = {
  who_answer_id: idOf('support', 'staff', 1),
  who_answer: 'admin',
  name: 'ADMIN',
  profile_image: '/media/square-1.webp',
};

const subjects: [title: string, text: string][] = [
  ['ویدیو در اینترنت همراه پخش نمی‌شود', 'با وای‌فای مشکلی ندارم، ولی با اینترنت همراه فقط می‌چرخد.'],
  ['پیگیری سفارش', 'سفارشم را هفته‌ی پیش ثبت کردم. کی به دستم می‌رسد؟'],
  ['پیشنهاد برای آلبوم موسیقی', 'کاش آهنگ‌های قدیمی‌تر را هم اضافه کنید.'],
  [
    'مبلغ ارتقای حساب از کارتم کم شد ولی بخش VIP هنوز برایم باز نشده و رسیدی هم دریافت نکرده‌ام',
    'دیشب پرداخت کردم و پیامک بانک هم آمد. لطفا بررسی کنید.',
  ],
];
/**
 * Five statuses and three priorities have no common factor, so cycling both by age gives all 15
 * combinations within 15 tickets.
 */
const statuses = ['answered', 'open', 'in_progress', 'close', 'add_by_admin'];
const priorities = ['normal', 'very_high', 'high'];
const day = 86_400_000;

/** The tickets of all users, newest first. They last as long as the panel runs. */
export class HelpDesk {
  #tickets: Ticket[] = [];

  #of(userId: string): Ticket[] {
    return this.#tickets.filter((ticket) => ticket.who_add_ticket === userId);
  }

  /** One page of a user's list. */
  page(userId: string, page: number) {
    // Pages count from 1 and hold 20 tickets; with the 23 samples, page 2 has three and page 3 is
    // empty. The text and the messages are left out of the list.
    return this.#of(userId)
      .slice((page - 1) * 20, page * 20)
      .map(({ id, title, priority, status, date }) => ({ id, title, priority, status, date }));
  }

  /** Refuses another user's ticket just as an unknown one. */
  find(userId: string, id: string): Ticket {
    return findById(this.#of(userId), id);
  }

  /** Opens a ticket, which the staff acknowledges at once. */
  open(writer: Writer, { title, text, priority }: NewTicket, when = new Date()): Ticket {
    // Numbered by the count of all users' tickets. This stays unique only as long as no ticket is
    // ever removed from the array.
    const id = idOf('support', 'ticket', this.#tickets.length + 1);
    const details = { title, text, priority, status: 'open', date: dated(when).date };
    const ticket = { id, who_add_ticket: writer.who_answer_id, ...details, commonAnswers: [] };
    this.#tickets.unshift(ticket);
    addMessage(ticket, writer, text, '', when);
    addMessage(ticket, admin, 'سلام. پیام شما رسید و به‌زودی پاسخ می‌دهیم.', '', when);
    return ticket;
  }

  /** Gives a user more than one page of tickets, in every status and priority. */
  addSamples(writer: Writer): void {
    // Goes from the oldest to the newest, because `open` puts each ticket in front and nothing
    // sorts by date. Age 22 is 111 days ago, age 0 one day.
    for (let age = 22; age >= 0; age--) {
      const [title = '', text = ''] = subjects[age % subjects.length] ?? [];
      const when = new Date(Date.now() - (age * 5 + 1) * day);
      const priority = priorities[age % priorities.length] ?? '';
      const ticket = this.open(writer, { title, text, priority }, when);
      // `open` returns the very object it stored, so this changes the ticket in the list too.
      ticket.status = statuses[age % statuses.length] ?? '';
      // An open ticket keeps just the question and the acknowledgement; the others get a third
      // message with an attachment.
      if (ticket.status === 'open') continue;
      const answer = 'بررسی کردیم. راهنمای تصویری را پیوست کرده‌ایم؛ اگر کافی نبود همین‌جا بنویسید.';
      addMessage(ticket, admin, answer, '/media/wide-10.webp', when);
    }
  }
}

export function addMessage(
  ticket: Ticket,
  writer: Writer,
  answer: string,
  attachment: string,
  when = new Date(),
): void {
  ticket.commonAnswers.push({ ...writer, answer, attachment, date: dated(when).date });
}
