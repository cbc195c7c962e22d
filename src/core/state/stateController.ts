import { ApiMan, type ApiManSetuper, type ApiResult, isReady } from '../api/apiMan';
import { BlocSubject } from './subject';

export type StateStatus = 'loading' | 'ready' | 'error';

export type PagingStatus = 'idle' | 'loading' | 'failed' | 'complete';

/** What a page renders: the request's status and the last successful reply. */
export interface StateOf<Res> {
  status: StateStatus;
  resData?: Res;
  paging: PagingStatus;
  /** Set with an error if the panel couldn't be reached. */
  unreachable?: boolean;
}

/** How a list is paged; see `pagedBy`. */
export interface Paging<Res> {
  /** Whether another page may follow this one. */
  isFull: (page: Res) => boolean;
  /** Appends a page to the loaded data. Returns undefined if all of its items are loaded already. */
  join: (loaded: Res, next: Res) => Res | undefined;
}

export interface ControllerOptions<Res> {
  apiSetuper: ApiManSetuper<Res>;
  /** Builds the request body. Called for every request, so it can reflect the user's choices. */
  request: (page: number) => unknown;
  paging?: Paging<Res>;
  /**
   * Whether the reply is worth keeping. If not, it is requested again when the page reopens, and a
   * failed request replaces it with the error. By default only a reply with empty lists isn't.
   */
  hasData?: (reply: Res) => boolean;
  /**
   * Requests the data again whenever the page reopens, with the cached reply on screen meanwhile. Of a
   * list, all loaded pages: with the first one alone, it would jump under a user who had scrolled down.
   */
  refetchOnVisit?: boolean;
  /** Called with the result of each request, including failed ones. */
  onResult?: (result: ApiResult<Res>) => void;
}

/** Already "loading", so that the first request causes no extra render. */
const initialState = { status: 'loading', paging: 'idle' } as const;

/**
 * One panel request and its cached reply, so that a reopened page shows its data at once. A failed
 * refresh keeps a reply that has data.
 */
export class ApiBlocStateController<Res> {
  readonly subject = new BlocSubject<StateOf<Res>>(initialState);
  /** The number of requests sent so far. */
  requests = 0;
  #page = 1;
  #running = false;
  #refresh?: Promise<boolean>;
  /** The newest refresh or next page. */
  #latest?: Promise<unknown>;
  /** The edits since the newest refresh began. Its replies may be older than they are. */
  #edits: ((data: Res) => Res)[] = [];

  constructor(private readonly options: ControllerOptions<Res>) {}

  get resData(): Res | undefined {
    return this.subject.value.resData;
  }

  get #hasData(): boolean {
    const { hasData = holdsItems } = this.options;
    return this.resData !== undefined && hasData(this.resData);
  }

  /** For a page that opens: fetches if its data is missing or outdated, unless a request is running. */
  async getFirstWithLoading(): Promise<void> {
    if (this.#running || (this.#hasData && !this.options.refetchOnVisit)) return;
    await (this.resData === undefined ? this.getWithLoading() : this.#refetch(this.#page));
  }

  /** For a retry or a new query: clears the data and shows the loading state. */
  async getWithLoading(): Promise<void> {
    const isNew = this.subject.value === initialState;
    if (!isNew) this.subject.add({ status: 'loading', paging: 'idle' });
    await this.getWithCurrentState();
  }

  /** For a refresh: keeps the data on screen while fetching. Returns whether it succeeded. */
  getWithCurrentState(): Promise<boolean> {
    return this.#refetch(1);
  }

  #refetch(pages: number): Promise<boolean> {
    this.#refresh = this.#getFirstPages(pages);
    this.#latest = this.#refresh;
    return this.#refresh;
  }

  async #getFirstPages(count: number): Promise<boolean> {
    const pages: Res[] = [];
    let paging: PagingStatus;
    do {
      const result = await this.#call(pages.length + 1);
      if (!result) return true;
      if (result.resData === undefined) return this.#fail(result.unreachable);
      pages.push(result.resData);
      paging = this.#pagingAfter(result.resData);
    } while (pages.length < count && paging === 'idle');
    this.#page = pages.length;
    const data = pages.reduce((loaded, page) => this.options.paging?.join(loaded, page) ?? loaded);
    this.subject.add({
      status: 'ready',
      resData: this.#edits.reduce((edited, edit) => edit(edited), data),
      paging,
    });
    return true;
  }

  #fail(unreachable?: boolean): false {
    const { paging } = this.subject.value;
    this.change({
      status: 'error',
      resData: this.#hasData ? this.resData : undefined,
      unreachable,
      paging: paging === 'loading' ? 'idle' : paging,
    });
    return false;
  }

  /** Fetches and appends the next page, unless the list is complete. */
  async getNextPage(): Promise<void> {
    // A page requested during a refresh would cancel it and be appended to the outdated list.
    if (this.#running && this.resData) await this.#refresh;
    const { resData, paging } = this.subject.value;
    const { paging: rule } = this.options;
    if (!rule || !resData || paging === 'loading' || paging === 'complete') return;
    this.#latest = this.#append(rule);
    await this.#latest;
  }

  /** `known` holds the items of the pages just before, if all of them were loaded already. */
  async #append(rule: Paging<Res>, known?: Res): Promise<void> {
    this.change({ paging: 'loading' });
    const result = await this.#call(this.#page + 1);
    const { resData: loaded } = this;
    if (!result || loaded === undefined) return;
    const { resData: page } = result;
    if (page === undefined) return this.change({ paging: 'failed' });
    this.#page++;
    const resData = rule.join(loaded, page);
    if (resData) return this.change({ resData, paging: this.#pagingAfter(page) });
    // New items have pushed known ones onto this page, so others may follow. But a panel that repeats its
    // pages would be asked forever.
    const stillKnown = known ? rule.join(known, page) : page;
    if (rule.isFull(page) && stillKnown) return this.#append(rule, stillKnown);
    this.change({ paging: 'complete' });
  }

  /**
   * For a list that has grown at its end. A complete list gets the new items; otherwise this fetches
   * the next page, and they come after the pages that are still missing.
   */
  async getNewEnd(): Promise<void> {
    // The reply to a request that is already running may lack the new items.
    await this.#latest;
    if (this.subject.value.paging === 'complete') {
      // The last page wasn't full, so the new items are on it.
      this.#page--;
      this.change({ paging: 'idle' });
    }
    await this.getNextPage();
  }

  /** Edits the loaded data, for example a comment's vote count. A running refresh keeps the edit. */
  edit(change: (data: Res) => Res): void {
    const { resData } = this;
    if (resData === undefined) return;
    this.#edits.push(change);
    this.change({ resData: change(resData) });
  }

  /** Patches the state. */
  change(part: Partial<StateOf<Res>>): void {
    this.subject.add({ ...this.subject.value, ...part });
  }

  #pagingAfter(reply: Res): PagingStatus {
    return this.options.paging?.isFull(reply) ? 'idle' : 'complete';
  }

  /** Returns undefined if a newer request has superseded this one. */
  async #call(page: number): Promise<Partial<ApiResult<Res>> | undefined> {
    const call = ++this.requests;
    this.#running = true;
    if (page === 1) this.#edits = [];
    const result = await ApiMan.get(this.options.apiSetuper, this.options.request(page));
    if (call !== this.requests) return undefined;
    this.#running = false;
    this.options.onResult?.(result);
    return isReady(result) ? result : { unreachable: result.unreachable };
  }
}

/** False for an empty list, and for an object whose lists are all empty. */
function holdsItems(reply: unknown): boolean {
  const lists = [reply, ...Object.values(Object(reply))].filter(Array.isArray);
  return lists.length === 0 || lists.some(({ length }) => length > 0);
}
