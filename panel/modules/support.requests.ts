/*
 * Describes the five support requests, which share one endpoint. Flags and page numbers are text
 * here, not booleans or numbers, so handlers have to convert what they calculate with.
 */
import * as v from 'valibot';
import { id } from './requestParts.ts';

const filled = v.pipe(v.string(), v.nonEmpty());
const shouldAppend = v.literal('false');
const flag = v.picklist(['true', 'false']);
const session = { user_id: id, session_key: filled };

const TicketsRequest = v.pipe(
  v.strictObject({
    tickets: v.strictObject({
      dep_id: v.literal(''),
      ...session,
      page: v.pipe(v.string(), v.regex(/^[1-9]\d*$/)),
      limit: v.literal('20'),
      shouldAppend: flag,
    }),
    shouldAppend: flag,
  }),
  v.check(({ tickets, shouldAppend }) => {
    // Page "1" requires "false" twice, page "2" requires "true" twice. Comparing text is enough
    // because the pattern above rules out forms such as "01".
    const expected = String(tickets.page !== '1');
    return tickets.shouldAppend === expected && shouldAppend === expected;
  }, 'both "shouldAppend" are "true" for a further page, and only then'),
);

const AddTicket = v.strictObject({
  department_id: id,
  title: filled,
  text: filled,
  priority: v.picklist(['normal', 'high', 'very_high']),
  ...session,
  attachment: v.literal(''),
  shouldAppend: v.literal('null'),
});

/**
 * The session's user id is called "who_answer_id" here, so the shared session fields do not fit.
 * An attachment is either empty or a full URL.
 */
const Answer = v.strictObject({
  ticket_id: id,
  who_answer_id: id,
  who_answer: v.picklist(['user', 'operator']),
  session_key: filled,
  answer: filled,
  attachment: v.union([v.literal(''), v.pipe(v.string(), v.url())]),
  shouldAppend: v.literal('null'),
});

/** The first key selects the operation. */
export const SupportRequest = v.union([
  TicketsRequest,
  v.strictObject({ department: v.literal('all'), shouldAppend }),
  v.strictObject({
    ticket: v.strictObject({ ...session, ticket_id: id, shouldAppend }),
    shouldAppend,
  }),
  v.strictObject({ addTicket: AddTicket, shouldAppend }),
  v.strictObject({ addAnswer: Answer, shouldAppend }),
]);
export type SupportRequest = v.InferOutput<typeof SupportRequest>;
