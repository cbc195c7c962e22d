import { startVisit } from '@/core/page/visit';
import { pageStack } from '@/core/router/kivRouter';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { BlocSubject } from '@/core/state/subject';
import { showSnackBar } from '../status/showSnackBar';
import { type FormEntries, withoutPasswords } from './formEntries';
import type { FormFieldModel } from './formFieldModel';

/** How the sending of a form ended. An empty message isn't shown. */
export interface SendResult {
  succeeded: boolean;
  message: string;
  /** The input stays after a success too, because the user may have to send it again. */
  isKept?: boolean;
}

/** What follows a success, unless the user has left the form. */
export interface AfterSuccess {
  /** Shows the message in place of the usual snack bar, for example in a dialog. */
  confirm?: (message: string) => Promise<unknown>;
  /** Leads on, for example to another page. */
  next?: () => unknown;
}

const failureText = 'خطا! لطفا دوباره تلاش کنید';

/**
 * A form's input, and whether it is being sent. Both outlive the page, because a reply may take
 * minutes. `title` tells the user what a message is about that arrives on another page.
 */
export class FormState {
  readonly entries = new BlocSubject<FormEntries>({});
  readonly sending = new BlocSubject(false);
  afterSuccess: AfterSuccess = {};
  /** The fields that were shown last. */
  fields: readonly FormFieldModel[] = [];
  /** Where the form was shown last. The page itself may have been closed and opened again. */
  #route?: string;
  /** Ends when the user leaves the form. */
  #visit?: AbortSignal;

  constructor(private readonly title: string) {}

  change(entries: FormEntries): void {
    this.entries.add({ ...this.entries.value, ...entries });
  }

  /** The user has the form before them, perhaps on a new page. */
  onShown(): void {
    this.#route = pageStack.page?.route;
    if (this.#visit?.aborted === false) return;
    this.#visit = startVisit();
    this.#visit.addEventListener('abort', this.#dropPasswords);
  }

  /** Once the user has left, a password would be sent unawares, or used by somebody else. */
  #dropPasswords = (): void => {
    if (this.sending.value || !this.#visit?.aborted) return;
    this.entries.add(withoutPasswords(this.fields, this.entries.value));
  };

  /**
   * Locks the form until `send` has ended, and shows the result, if there is one. A success empties the
   * form unless its input is kept, a failure never does. The next user sees nothing of it.
   */
  async submit(send: () => Promise<SendResult | undefined>): Promise<void> {
    if (this.sending.value) return;
    this.onShown();
    this.sending.add(true);
    const { departures, currentAppUser } = LoginRegisterModule;
    const { isLogin } = currentAppUser.value;
    const before = departures.value;
    const result = await send().catch(failed);
    if (result?.succeeded && !result.isKept) this.entries.add({});
    this.sending.add(false);
    // A signed-in user's new password stays: the next attempt would report success without it.
    if (!isLogin) this.#dropPasswords();
    if (result && departures.value === before) await this.#finish(result);
  }

  async #finish({ succeeded, message }: SendResult): Promise<void> {
    const route = this.#route;
    const { confirm, next } = succeeded ? this.afterSuccess : {};
    const isHere = pageStack.page?.route === route;
    const text = isHere ? message : `${this.title}: ${message}`;
    if (isHere && confirm) await confirm(message);
    else if (message) showSnackBar(text, { lasting: succeeded });
    // The side menu may still be open over the form.
    await pageStack.subject.until(() => !pageStack.top?.overlay);
    if (pageStack.page?.route === route) next?.();
  }
}

function failed(error: unknown): SendResult {
  console.error("A form can't be sent:", error);
  return { succeeded: false, message: failureText };
}

const states = new Map<string, FormState>();

// What a user has typed is dropped when they leave, while a visitor who signs in keeps it.
LoginRegisterModule.departures.subscribe(() => states.clear());

/** Returns the state of the form with this title; `id` names what it belongs to, such as a post. */
export function formState(title: string, id = ''): FormState {
  const key = `${title} ${id}`;
  const state = states.get(key) ?? new FormState(title);
  states.set(key, state);
  return state;
}
