/*
 * Builds the bodies of the support requests as plain objects, without sending them. Those made for
 * a user take the session from the given account, and numbers and flags go through textForm.
 */
import { textForm } from '@/core/api/textForm';
import type { CurrentAppUser } from '@/core/session/loginRegister';
import { pageSize } from '@/core/state/paging';

/**
 * This is text, so it is truthy: it is meant for sending, not for testing.
 */
const shouldAppend = 'false';

const sessionOf = ({ userId, token }: CurrentAppUser) => ({
  user_id: textForm(userId),
  session_key: textForm(token),
});

export function GetTickets(user: CurrentAppUser, page: number) {
  // Shadows the constant above, because here the flag depends on the page: false for page 1, true
  // from page 2 on.
  const shouldAppend = textForm(page > 1);
  const range = { page: textForm(page), limit: textForm(pageSize) };
  return { tickets: { dep_id: '', ...sessionOf(user), ...range, shouldAppend }, shouldAppend };
}

export const departmentsReq = { department: 'all', shouldAppend };

export const TicketInfo = (user: CurrentAppUser, ticket_id: string) => ({
  ticket: { ...sessionOf(user), ticket_id, shouldAppend },
  shouldAppend,
});

/** The fields of the ticket form, in the order in which the panel takes them. */
const ticketFields = ['department_id', 'title', 'text', 'priority'] as const;
/**
 * Derived from the list above, so adding a field there changes the type and the request together.
 */
export type AddTicket = Record<(typeof ticketFields)[number], string>;

export function SendTicket(user: CurrentAppUser, ticket: AddTicket) {
  // Copies just the listed fields in the listed order, whatever order the form has and whatever
  // else the object holds.
  const fields = Object.fromEntries(ticketFields.map((name) => [name, ticket[name]]));
  const ending = { ...sessionOf(user), attachment: '', shouldAppend: 'null' };
  return { addTicket: { ...fields, ...ending }, shouldAppend };
}

type Answer = Record<'ticket_id' | 'answer' | 'attachment', string>;

/**
 * The session helper isn't used, since this request sends the user's id as who_answer_id instead
 * of user_id.
 */
export const ReplyReq = (user: CurrentAppUser, { ticket_id, answer, attachment }: Answer) => ({
  addAnswer: {
    ticket_id,
    who_answer_id: textForm(user.userId),
    who_answer: textForm(user.userOrOperator),
    session_key: textForm(user.token),
    answer,
    attachment,
    shouldAppend: 'null',
  },
  shouldAppend,
});
