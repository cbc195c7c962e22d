import type * as v from 'valibot';
import { formState, type SendResult } from '@/components/form/formState';
import { ApiMan, type ApiResult } from '@/core/api/apiMan';
import { generalUrl, panelUrl } from '@/core/api/panelUrl';
import { failureOf } from '@/core/api/panelWrite';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { type CurrentAppUser, LoginRegisterModule } from '@/core/session/loginRegister';
import { perUser } from '@/core/state/globalState';
import { pagedBy } from '@/core/state/paging';
import { ApiBlocStateController } from '@/core/state/stateController';
import {
  AnswerAdded,
  ConversationData,
  DepartmentsData,
  type Outcome,
  TicketAdded,
  TicketListData,
} from './replies';
import {
  type AddTicket,
  departmentsReq,
  GetTickets,
  ReplyReq,
  SendTicket,
  TicketInfo,
} from './requests';

const storedText = 'پاسخ شما ثبت شد. برای دیدن آن صفحه را به پایین بکشید.';

const supportUrl = ({ id }: ModuleInstance) => panelUrl({ type: 'Support', id }, 'supportGeneral');

/** The pages render their content for a signed-in user only, so the session is restored by then. */
const currentUser = () => LoginRegisterModule.currentAppUser.value;

/** A reply that arrives after its user has signed out is ignored. */
const hasLeft = ({ userId }: CurrentAppUser) => currentUser().userId !== userId;

/** Only the reply's "status" decides, whatever the HTTP status. */
function resultOf(reply: ApiResult<unknown>, outcome?: Outcome): SendResult {
  const succeeded = outcome?.status === 'success';
  const fallback = succeeded ? 'با موفقیت ثبت شد' : failureOf(reply, 'خطا! لطفا دوباره تلاش کنید');
  return { succeeded, message: outcome?.msg || fallback };
}

export class TicketListState {
  readonly tickets: ApiBlocStateController<v.InferOutput<typeof TicketListData>>;
  scrollOffset = 0;

  constructor(support: ModuleInstance) {
    this.tickets = new ApiBlocStateController({
      apiSetuper: { url: supportUrl(support), schema: TicketListData },
      request: (page) => GetTickets(currentUser(), page),
      paging: pagedBy('tickets'),
      refetchOnVisit: true,
    });
  }

  reload(): Promise<void> {
    this.scrollOffset = 0;
    return this.tickets.getWithLoading();
  }
}

export class NewTicketState {
  readonly departments: ApiBlocStateController<v.InferOutput<typeof DepartmentsData>>;

  constructor(private readonly support: ModuleInstance) {
    this.departments = new ApiBlocStateController({
      apiSetuper: { url: supportUrl(support), schema: DepartmentsData },
      request: () => departmentsReq,
    });
  }

  /** Sends a ticket and then reloads the list. */
  async save(ticket: AddTicket): Promise<SendResult | undefined> {
    const user = currentUser();
    const setup = { url: supportUrl(this.support), schema: TicketAdded, isWrite: true };
    const reply = await ApiMan.get(setup, SendTicket(user, ticket));
    if (hasLeft(user)) return undefined;
    const result = resultOf(reply, reply.resData?.addTicket);
    if (result.succeeded) void supportState.list(this.support).reload();
    return result;
  }
}

/** Uploads a file and returns its link, or undefined if the user cancelled. */
type Upload = (url: string, file: File) => Promise<string | undefined>;

/** One ticket's conversation, and the answer that is being written to it. */
export class MessageListState {
  readonly conversation: ApiBlocStateController<v.InferOutput<typeof ConversationData>>;
  readonly form;
  scrollOffset = 0;
  /** Set until the reloaded conversation has scrolled to the sent answer. */
  justReplied = false;

  constructor(
    private readonly support: ModuleInstance,
    readonly ticketId: string,
  ) {
    this.form = formState('پاسخ تیکت', ticketId);
    this.conversation = new ApiBlocStateController({
      apiSetuper: { url: supportUrl(support), schema: ConversationData },
      request: () => TicketInfo(currentUser(), ticketId),
      refetchOnVisit: true,
    });
  }

  /** Sends the form and then reloads the conversation. A stored answer is its own message. */
  async reply(upload: Upload): Promise<SendResult | undefined> {
    const result = await this.#send(upload);
    if (!result?.succeeded) return result;
    this.form.entries.add({});
    this.justReplied = true;
    const isShown = await this.conversation.getWithCurrentState();
    // Without a message the answer would seem lost, and be sent again.
    return { succeeded: true, message: isShown ? '' : storedText };
  }

  async #send(upload: Upload): Promise<SendResult | undefined> {
    const user = currentUser();
    const { text = '', file } = this.form.entries.value;
    const uploadUrl = generalUrl({ type: 'Support', id: this.support.id }, 'uploads/single');
    const attachment = file instanceof File ? await upload(uploadUrl, file) : '';
    if (attachment === undefined || hasLeft(user)) return undefined;
    const body = ReplyReq(user, { ticket_id: this.ticketId, answer: `${text}`, attachment });
    const setup = { url: supportUrl(this.support), schema: AnswerAdded, isWrite: true };
    const reply = await ApiMan.get(setup, body);
    return hasLeft(user) ? undefined : resultOf(reply, reply.resData?.addAnswer);
  }
}

/** All of it belongs to the signed-in user. */
export const supportState = {
  list: perUser((support: ModuleInstance) => new TicketListState(support)),
  newTicket: perUser((support: ModuleInstance) => new NewTicketState(support)),
  messageList: perUser((support: ModuleInstance, id: string) => new MessageListState(support, id)),
};
