import type * as v from 'valibot';
import type { FormEntries } from '@/components/form/formEntries';
import { ApiMan, type ApiResult } from '@/core/api/apiMan';
import { generalUrl, panelUrl } from '@/core/api/panelUrl';
import { failureOf } from '@/core/api/panelWrite';
import type { ModuleInstance } from '@/core/router/moduleTemplate';
import { type CurrentAppUser, LoginRegisterModule } from '@/core/session/loginRegister';
import { perUser } from '@/core/state/globalState';
import { pagedBy } from '@/core/state/paging';
import { ApiBlocStateController } from '@/core/state/stateController';
import { BlocSubject } from '@/core/state/subject';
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

/** How a write ended, with the text for the user. */
interface WriteResult {
  accepted: boolean;
  message: string;
}

const supportUrl = ({ id }: ModuleInstance) => panelUrl({ type: 'Support', id }, 'supportGeneral');

/** The pages render their content for a signed-in user only, so the session is restored by then. */
const currentUser = () => LoginRegisterModule.currentAppUser.value;

/** A reply that arrives after its user has signed out is ignored. */
const hasLeft = ({ userId }: CurrentAppUser) => currentUser().userId !== userId;

/** Only the reply's "status" decides, whatever the HTTP status. */
function resultOf(reply: ApiResult<unknown>, outcome?: Outcome): WriteResult {
  const accepted = outcome?.status === 'success';
  const fallback = accepted ? 'با موفقیت ثبت شد' : failureOf(reply, 'خطا! لطفا دوباره تلاش کنید');
  return { accepted, message: outcome?.msg || fallback };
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
  /** What has been typed but not sent. It outlives the page. */
  readonly draft = new BlocSubject<FormEntries>({});
  #saving = false;

  constructor(private readonly support: ModuleInstance) {
    this.departments = new ApiBlocStateController({
      apiSetuper: { url: supportUrl(support), schema: DepartmentsData },
      request: () => departmentsReq,
    });
  }

  /** An accepted ticket empties the draft and reloads the list. */
  async save(ticket: AddTicket): Promise<WriteResult | undefined> {
    // The form that is sending may have been closed and opened again.
    if (this.#saving) return undefined;
    this.#saving = true;
    const user = currentUser();
    const setup = { url: supportUrl(this.support), schema: TicketAdded, isWrite: true };
    const reply = await ApiMan.get(setup, SendTicket(user, ticket));
    this.#saving = false;
    if (hasLeft(user)) return undefined;
    const result = resultOf(reply, reply.resData?.addTicket);
    if (result.accepted) this.#startAfresh();
    return result;
  }

  #startAfresh(): void {
    this.draft.add({});
    void supportState.list(this.support).reload();
  }
}

interface ReplyDraft {
  text: string;
  file?: File;
}

/** Uploads a file and returns its link, or undefined if the user cancelled. */
type Upload = (url: string, file: File) => Promise<string | undefined>;

/** One ticket's conversation, and the answer that is being written to it. */
export class MessageListState {
  readonly conversation: ApiBlocStateController<v.InferOutput<typeof ConversationData>>;
  readonly draft = new BlocSubject<ReplyDraft>({ text: '' });
  readonly sending = new BlocSubject(false);
  scrollOffset = 0;
  /** Set until the reloaded conversation has scrolled to the sent answer. */
  justReplied = false;

  constructor(
    private readonly support: ModuleInstance,
    readonly ticketId: string,
  ) {
    this.conversation = new ApiBlocStateController({
      apiSetuper: { url: supportUrl(support), schema: ConversationData },
      request: () => TicketInfo(currentUser(), ticketId),
      refetchOnVisit: true,
    });
  }

  edit(change: Partial<ReplyDraft>): void {
    this.draft.add({ ...this.draft.value, ...change });
  }

  /** Sends the draft. An accepted one is emptied and the conversation reloaded. */
  async reply(upload: Upload): Promise<WriteResult | undefined> {
    if (this.sending.value || !this.draft.value.text.trim()) return undefined;
    this.sending.add(true);
    try {
      const result = await this.#send(this.draft.value, upload);
      if (result?.accepted) await this.#showSent();
      return result;
    } finally {
      this.sending.add(false);
    }
  }

  async #showSent(): Promise<void> {
    this.draft.add({ text: '' });
    this.justReplied = true;
    await this.conversation.getWithCurrentState();
  }

  async #send({ text, file }: ReplyDraft, upload: Upload): Promise<WriteResult | undefined> {
    const user = currentUser();
    const uploadUrl = generalUrl({ type: 'Support', id: this.support.id }, 'uploads/single');
    const attachment = file ? await upload(uploadUrl, file) : '';
    if (attachment === undefined || hasLeft(user)) return undefined;
    const body = ReplyReq(user, { ticket_id: this.ticketId, answer: text, attachment });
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
