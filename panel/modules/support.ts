/*
 * Handles support tickets through a single endpoint. One HelpDesk is created with the endpoints
 * and holds the tickets. The list of departments is open to everyone; other requests must first
 * yield an account from their session, and tickets are then looked up under that account's id.
 */
import { type Account, type Accounts, sampleUser } from '../content/accounts.ts';
import { findById } from '../content/ids.ts';
import { addMessage, departments, HelpDesk, type Writer } from '../content/tickets.ts';
import { type Endpoints, posted } from '../endpoint.ts';
import { Refusal } from '../refusal.ts';
import { SupportRequest } from './support.requests.ts';

export function supportEndpoints(accounts: Accounts): Endpoints {
  const desk = new HelpDesk();
  const sample = accounts.byId(sampleUser.id);
  // Without the sample account the desk simply starts empty.
  if (sample) desk.addSamples(writerOf(sample));
  return { supportGeneral: posted(SupportRequest, (request) => answer(request, desk, accounts)) };
}

function answer(request: SupportRequest, desk: HelpDesk, accounts: Accounts) {
  if ('department' in request) return { department: departments };
  const user = accounts.bySession(...sessionOf(request));
  if (!user) throw new Refusal(401, 'session: unknown user or session key');
  if ('tickets' in request) return { tickets: desk.page(user.id, Number(request.tickets.page)) };
  if ('ticket' in request) {
    // The ticket's "id" is sent as "_id"; the other fields keep their names.
    const { id, ...ticket } = desk.find(user.id, request.ticket.ticket_id);
    return { ticket: { _id: id, ...ticket } };
  }
  if ('addTicket' in request) {
    findById(departments, request.addTicket.department_id);
    const { id } = desk.open(writerOf(user), request.addTicket);
    return { addTicket: { status: 'success', ticket_id: id, msg: 'تیکت شما با موفقیت ثبت شد' } };
  }
  // Only an added answer is left at this point, so a new kind of request needs its own branch
  // above.
  const { ticket_id, answer, attachment } = request.addAnswer;
  // Stored as a path, like all media; the server adds its own address to each reply.
  const path = attachment && new URL(attachment).pathname;
  // The writer comes from the account found by session, so the "who_answer" sent by the app has no
  // effect.
  addMessage(desk.find(user.id, ticket_id), writerOf(user), answer, path);
  return { addAnswer: { status: 'success', msg: 'پاسخ شما ثبت شد' } };
}

/**
 * The user id and key sit in a different place in each kind of request. The type leaves out the
 * department request, which has neither, so that one must be answered before this call.
 */
function sessionOf(
  request: Exclude<SupportRequest, { department: 'all' }>,
): [userId: string, sessionKey: string] {
  if ('addAnswer' in request)
    return [request.addAnswer.who_answer_id, request.addAnswer.session_key];
  if ('addTicket' in request) return [request.addTicket.user_id, request.addTicket.session_key];
  const { user_id, session_key } = 'ticket' in request ? request.ticket : request.tickets;
  return [user_id, session_key];
}

const writerOf = ({ id, fullname, profile_image }: Account): Writer => ({
  who_answer_id: id,
  who_answer: 'user',
  name: fullname,
  profile_image: profile_image ?? '',
});
