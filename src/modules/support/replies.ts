/*
 * Describes the support replies as valibot schemas and derives the types used by the pages from
 * them, so that a check and its type can't drift apart.
 */
import * as v from 'valibot';
import { list, text } from '@/core/api/fields';

const Tickets = v.object({ id: text, title: text, priority: text, status: text, date: text });
export type Tickets = v.InferOutput<typeof Tickets>;

export const TicketListData = v.object({ tickets: list(Tickets) });

const Commonanswers = v.object({
  who_answer: text,
  answer: text,
  attachment: text,
  date: text,
  name: text,
  profile_image: text,
});
export type Commonanswers = v.InferOutput<typeof Commonanswers>;

/**
 * A null or absent ticket is replaced by an empty object, which then passes through the inner
 * schema. The page can therefore read commonAnswers without a null check.
 */
export const ConversationData = v.object({
  ticket: v.nullish(v.object({ commonAnswers: list(Commonanswers) }), {}),
});

const Department = v.object({ id: text, name: text });
export type Department = v.InferOutput<typeof Department>;

export const DepartmentsData = v.object({ department: list(Department) });

/**
 * The same default applies here, so an outcome is an object even when the panel sends null.
 */
const Outcome = v.nullish(v.object({ status: text, msg: text }), {});
export type Outcome = v.InferOutput<typeof Outcome>;

export const TicketAdded = v.object({ addTicket: Outcome });
export const AnswerAdded = v.object({ addAnswer: Outcome });
