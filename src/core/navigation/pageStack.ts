import type { ReactNode } from 'react';
import { BlocSubject } from '../state/subject';
import { addressOf, entriesBehind, goBack, routeOfAddress } from './browserHistory';

/** A page, or a sheet or dialog over the page below it. */
export interface StackEntry {
  key: string;
  /** The route shown in the URL. Viewers and sheets have none. */
  route?: string;
  view: ReactNode;
  /** The entry below stays visible. */
  overlay: boolean;
  /** Whether there is an entry below, possibly from before a reload. Set when first shown. */
  canGoBack?: boolean;
  /** Resolves the promise that opened the entry. */
  settle: (result: unknown) => void;
}

export type OpenMode = 'push' | 'replace' | 'clear';
export type StackMove = 'push' | 'replace' | 'pop' | 'none';

interface HistoryState {
  key: string;
  depth: number;
  /** True for a sheet or a viewer, whose URL is that of the page below it. */
  routeless: boolean;
}

/** A repeat within half a second counts as the second half of a double tap. */
const isJustNow = (time?: number): boolean => time !== undefined && performance.now() - time < 500;

/**
 * The open pages, kept in sync with the browser's history: the URL is the top page's route, and the
 * browser's or the phone's back button acts like the back arrow.
 */
export class PageStack {
  readonly subject = new BlocSubject<{ entries: StackEntry[]; move: StackMove }>({
    entries: [],
    move: 'none',
  });
  /** The page that is pre-rendered because its link has been pressed. */
  readonly expected = new BlocSubject<StackEntry | undefined>(undefined);
  #depth = 0;
  #result: unknown;
  #afterTraversal?: () => void;
  #lastScroll = Number.NEGATIVE_INFINITY;
  /** When the pending traversal back began. */
  #traversalStart?: number;

  /** `openRoute` returns a route's view, for addresses that come from the browser. */
  constructor(private readonly openRoute: (route: string) => ReactNode | undefined) {}

  get entries(): StackEntry[] {
    return this.subject.value.entries;
  }

  get top(): StackEntry | undefined {
    return this.entries.at(-1);
  }

  /** The page in front. The sheets and dialogs over it don't count. */
  get page(): StackEntry | undefined {
    return this.entries.findLast(({ overlay }) => !overlay);
  }

  /** True when there is something to go back to, also from before a reload. */
  get canPop(): boolean {
    return this.top?.canGoBack ?? false;
  }

  /** Less than the depth once the browser has dropped its oldest entries. */
  get #stepsBehind(): number {
    return Math.min(this.#depth, entriesBehind());
  }

  /** Shows the page in the URL, or else `home`. `wrap` can hold it back. */
  start(home: string, wrap = (view: ReactNode) => view): void {
    const state = history.state as HistoryState | null;
    if (state?.routeless) return startBelow(state, () => this.start(home, wrap));
    this.#depth = state?.depth ?? 0;
    const route = routeOfAddress();
    const view = this.openRoute(route);
    const entry = newEntry({
      key: state?.key,
      route: view ? route : home,
      view: wrap(view ?? this.openRoute(home)),
    });
    this.#show([entry], 'none');
    this.#writeHistory('replaceState', entry);
    addEventListener('popstate', ({ state }) => this.#onTraversal(state));
    addEventListener('scroll', ({ timeStamp }) => (this.#lastScroll = timeStamp), true);
  }

  /** Renders a page hidden, so that it is ready if it is the next one to be opened. */
  expect(route: string, view: ReactNode): void {
    // A touch on a moving list only stops it.
    if (performance.now() - this.#lastScroll < 100) return;
    this.expected.add(newEntry({ route, view, canGoBack: true }));
  }

  /** Opens a page. Resolves with the page's result when it is closed. */
  open(route: string, view: ReactNode, mode: OpenMode = 'push'): Promise<unknown> {
    return new Promise((settle) => {
      const expected = this.expected.value;
      const page = mode === 'push' && expected?.route === route ? expected : { route, view };
      const entry = newEntry({ ...page, settle });
      if (mode === 'replace') this.#replaceTop(entry);
      else if (mode === 'clear') this.#clear(entry);
      else this.#push(entry);
    });
  }

  /** Opens a view that has no route of its own: a sheet, a dialog (overlay) or a full viewer. */
  openView(view: ReactNode, { overlay = false } = {}): Promise<unknown> {
    return new Promise((settle) => {
      this.#push(newEntry({ view, overlay, settle }));
    });
  }

  /** Closes the top entry and resolves its opener's promise with `result`. */
  pop(result?: unknown): void {
    if (!this.canPop || isJustNow(this.#traversalStart)) return;
    this.#result = result;
    this.#closeTop(1);
  }

  /** Closes everything above the entry. */
  popTo(entry: StackEntry): void {
    const above = this.entries.length - 1 - this.entries.indexOf(entry);
    if (above > 0) this.#closeTop(above);
  }

  #closeTop(count: number): void {
    if (this.#stepsBehind < count) return this.#popInPlace(count);
    const { top } = this;
    this.#traversalStart = performance.now();
    // A frame that floods the history can evict the target during the traversal.
    goBack(count).catch(() => this.top === top && this.#popInPlace(count));
  }

  /** Closes entries without a traversal: the uncovered one takes over the current history entry. */
  #popInPlace(count: number): void {
    this.#traversalStart = undefined;
    if (this.entries.length <= count) return;
    this.#depth -= count;
    this.#popTo(this.entries.length - 1 - count);
    this.#writeHistory('replaceState', this.top as StackEntry);
  }

  #push(entry: StackEntry): void {
    this.#depth++;
    this.#writeHistory('pushState', entry);
    this.#show([...this.entries, entry], 'push');
  }

  #replaceTop(entry: StackEntry): void {
    const replaced = this.top;
    this.#writeHistory('replaceState', entry);
    this.#show([...this.entries.slice(0, -1), entry], 'replace');
    replaced?.settle(undefined);
  }

  /** Earlier history entries can't be deleted, so this goes back to the first and replaces it. */
  #clear(entry: StackEntry): void {
    const finish = () => {
      const closed = this.entries;
      this.#depth = 0;
      this.#writeHistory('replaceState', entry);
      this.#show([entry], 'replace');
      for (const { settle } of closed) settle(undefined);
    };
    if (this.#stepsBehind === 0) return finish();
    this.#afterTraversal = finish;
    goBack(this.#stepsBehind).catch(
      () => this.#afterTraversal === finish && this.#onTraversal(null),
    );
  }

  #onTraversal(state: HistoryState | null): void {
    this.#traversalStart = undefined;
    const finish = this.#afterTraversal;
    this.#afterTraversal = undefined;
    if (finish) return finish();
    if (!state) return this.#onTypedAddress();
    const backwards = state.depth <= this.#depth;
    this.#depth = state.depth;
    const index = this.entries.findIndex(({ key }) => key === state.key);
    if (index >= 0) return this.#popTo(index);
    if (state.routeless) return skipEntry(state, backwards);
    this.#reopen(state, backwards);
  }

  #popTo(index: number): void {
    const closed = this.entries.slice(index + 1);
    this.#show(this.entries.slice(0, index + 1), 'pop');
    const result = this.#result;
    this.#result = undefined;
    for (const { settle } of closed.reverse()) settle(result);
  }

  /** Recreates a page that was closed, or lost in a reload, from its address. */
  #reopen(state: HistoryState, backwards: boolean): void {
    const route = routeOfAddress();
    const entry = newEntry({ key: state.key, route, view: this.openRoute(route) });
    if (!entry.view) return history.back();
    const below = backwards ? [] : this.entries;
    const closed = backwards ? this.entries : [];
    this.#show([...below, entry], backwards ? 'pop' : 'push');
    for (const { settle } of closed) settle(undefined);
  }

  /** The user typed or pasted an address; the browser has already added a history entry. */
  #onTypedAddress(): void {
    const route = routeOfAddress();
    const view = this.openRoute(route);
    if (!view) return history.back();
    this.#depth++;
    const entry = newEntry({ route, view });
    this.#writeHistory('replaceState', entry);
    this.#show([...this.entries, entry], 'push');
  }

  #show(entries: StackEntry[], move: StackMove): void {
    const top = entries.at(-1);
    if (top) top.canGoBack ??= entries.length > 1 || this.#stepsBehind > 0;
    this.subject.add({ entries, move });
    this.expected.add(undefined);
  }

  #writeHistory(write: 'pushState' | 'replaceState', { key, route }: StackEntry): void {
    const state: HistoryState = { key, depth: this.#depth, routeless: route === undefined };
    const named = route ?? this.entries.findLast((entry) => entry.route)?.route;
    history[write](state, '', named && addressOf(named));
  }
}

/** A sheet or a viewer doesn't survive a reload, so this steps back to the page below it. */
function startBelow(state: HistoryState, start: () => void): void {
  addEventListener('popstate', start, { once: true });
  skipEntry(state, true);
}

/** A closed sheet or menu can't be recreated, so the traversal continues to the page beyond. */
function skipEntry(state: HistoryState, backwards: boolean): void {
  if (!backwards && globalThis.navigation?.canGoForward) history.forward();
  else goBack().catch(() => history.state?.key === state.key && showPageInstead(state));
}

/** With no way past a closed sheet, its history entry is given to the page that the URL names. */
function showPageInstead(state: HistoryState): void {
  history.replaceState({ ...state, routeless: false }, '');
  dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
}

let lastKey = 0;

function newEntry(given: Partial<StackEntry>): StackEntry {
  const key = given.key ?? `${Date.now()}-${++lastKey}`;
  return { view: undefined, overlay: false, settle: () => {}, ...given, key };
}
