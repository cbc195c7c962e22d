import { ApiMan, type ApiManSetuper, type ApiResult, isReady } from '../api/apiMan';
import { BlocSubject } from './subject';

export type StateStatus = 'loading' | 'ready' | 'error';

/** Where a list stands that comes in pages. */
export type PagingStatus = 'idle' | 'loading' | 'failed' | 'complete';

/** What a page draws: where its request stands, and the last reply that could be read. */
export interface StateOf<Res> {
  status: StateStatus;
  resData?: Res;
  paging: PagingStatus;
  /** With an error: the panel wasn't reached. */
  unreachable?: boolean;
}

export interface Paging<Res> {
  /** A page with fewer items than this is the last one. */
  size: number;
  count: (reply: Res) => number;
  /** Joins the next page to what is loaded (`withAppend`). */
  join: (loaded: Res, next: Res) => Res;
}

export interface ControllerOptions<Res> {
  apiSetuper: ApiManSetuper<Res>;
  /** The request body; read at each call, so it can follow what the user chose. */
  request: (page: number) => unknown;
  paging?: Paging<Res>;
  /** A reply that says "false" may have been too early: a page that opens again asks again. */
  hasData?: (reply: Res) => boolean;
  /** Sees the outcome of each call, including the failed ones. */
  onResult?: (result: ApiResult<Res>) => void;
}

/** A page that opens shows this already: it isn't drawn again for it. */
const unasked = { status: 'loading', paging: 'idle' } as const;

/**
 * One panel request and its reply, kept for as long as the app runs, so that a page that is opened
 * again shows what it had. A failed call leaves the loaded reply in place.
 */
export class ApiBlocStateController<Res> {
  readonly subject = new BlocSubject<StateOf<Res>>(unasked);
  #page = 1;
  #lastCall = 0;
  #running = false;
  /** The loaded reply had none of the requested parts, so a blank refresh loses nothing. */
  #blank = false;

  constructor(private readonly options: ControllerOptions<Res>) {}

  get resData(): Res | undefined {
    return this.subject.value.resData;
  }

  /** For a page that opens: asks only if there is nothing yet and no answer is on its way. */
  async getFirstWithLoading(): Promise<void> {
    if (this.#running) return;
    if (this.resData === undefined) await this.getWithLoading();
    else if (this.options.hasData?.(this.resData) === false) await this.getWithCurrentState();
  }

  /** For a retry or a new question: the page shows that it waits. */
  async getWithLoading(): Promise<void> {
    const isNew = this.subject.value === unasked;
    if (!isNew) this.subject.add({ status: 'loading', paging: 'idle' });
    await this.getWithCurrentState();
  }

  /** For a refresh: the page goes on showing what it has. Tells whether it succeeded. */
  async getWithCurrentState(): Promise<boolean> {
    const result = await this.#call(1);
    if (!result) return true;
    const wouldWipe = result.blank && !this.#blank && this.resData !== undefined;
    if (wouldWipe) console.error('HTTP ERROR: ', 'the reply has none of the requested parts');
    if (result.resData === undefined || wouldWipe) {
      const { paging } = this.subject.value;
      const { unreachable } = result;
      this.change({ status: 'error', unreachable, paging: paging === 'loading' ? 'idle' : paging });
      return false;
    }
    this.#page = 1;
    this.#blank = result.blank ?? false;
    this.subject.add({
      status: 'ready',
      resData: result.resData,
      paging: this.#after(result.resData),
    });
    return true;
  }

  /** For the end of the scroll: joins the next page to the list, unless it is complete. */
  async getNextPage(): Promise<void> {
    const { resData: loaded, paging } = this.subject.value;
    const { paging: rule } = this.options;
    if (!rule || !loaded || paging === 'loading' || paging === 'complete') return;
    this.change({ paging: 'loading' });
    const result = await this.#call(this.#page + 1);
    if (!result) return;
    if (result.resData === undefined) return this.change({ paging: 'failed' });
    this.#page++;
    const before = this.resData ?? loaded;
    const resData = rule.join(before, result.resData);
    // A panel that ignores the page number would otherwise be asked forever.
    const grew = rule.count(resData) > rule.count(before);
    this.change({ resData, paging: grew ? this.#after(result.resData) : 'complete' });
  }

  /** For a list that has grown at its end: goes on from there, even if it was complete. */
  async getNewEnd(): Promise<void> {
    if (this.subject.value.paging === 'complete') {
      // The last page came short: the new items are on it.
      this.#page--;
      this.change({ paging: 'idle' });
    }
    await this.getNextPage();
  }

  /** Changes what is loaded, such as a post's vote count, or where the paging stands. */
  change(part: Partial<StateOf<Res>>): void {
    this.subject.add({ ...this.subject.value, ...part });
  }

  #after(reply: Res): PagingStatus {
    const { paging } = this.options;
    return !paging || paging.count(reply) < paging.size ? 'complete' : 'idle';
  }

  /** Gives nothing when a newer call was started meanwhile: only its reply counts then. */
  async #call(page: number): Promise<Partial<ApiResult<Res>> | undefined> {
    const call = ++this.#lastCall;
    this.#running = true;
    const result = await ApiMan.get(this.options.apiSetuper, this.options.request(page));
    if (call !== this.#lastCall) return undefined;
    this.#running = false;
    this.options.onResult?.(result);
    return isReady(result) ? result : { unreachable: result.unreachable };
  }
}

/** One controller for each id (a post, a category, a ticket), made when it is first asked for. */
export class MultiApiBlocStateController<Controller> {
  #states = new Map<string, Controller>();

  constructor(private readonly create: (id: string) => Controller) {}

  of(id: string): Controller {
    const known = this.#states.get(id);
    if (known) return known;
    const made = this.create(id);
    this.#states.set(id, made);
    return made;
  }
}
