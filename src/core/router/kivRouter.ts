import type { Design } from '../design/design';
import { launch } from '../device/launcher';
import { PageStack } from '../navigation/pageStack';
import { loadAhead } from '../page/loadAhead';
import { warmUp } from '../page/warmUp';
import { encodeUriPart } from '../text/encodeUriPart';
import type { ModuleTemplate } from './moduleTemplate';
import { OnlineRoutes } from './onlineRoutes';
import { parseRoute, unescapeSlashes } from './routeParse';

export interface LinkOptions {
  /** For the new page, which gets it as `handed`. */
  arguments?: unknown;
  pushReplacement?: boolean;
  pushAndRemoveUntil?: boolean;
}

/** Where a link is followed from. */
export interface LinkOrigin {
  prefix: string;
  /** The look of the page, for the sheet that a link may open over it. */
  design?: Design;
}

type Follow = (route: string) => Promise<unknown>;
export type SheetOpener = (id: string, origin: LinkOrigin, follow: Follow) => boolean;

const actions: Record<string, (...args: string[]) => void> = {
  none: () => {},
  back: () => pageStack.pop(),
  tel: (number = '') => launch(`tel:${encodeUriPart(number)}`),
  web: (address = '') => launch(unescapeSlashes(address)),
  mailto: (address) => launch(`mailto:${address}`),
  sms: (number, body = '') => launch(`sms:${number}?body=${body}`),
};

interface RouterSetup {
  templates: ModuleTemplate[];
  /** Opens a sheet of links; tells whether there is one with this id. */
  openSheet?: SheetOpener;
  /** For routes that nothing answers, beside their log line. */
  notFound?: (route: string) => void;
}

let setup: RouterSetup = { templates: [] };
let routes = new OnlineRoutes([]);
const warmedUp = new Set<string>();

/** Also opens addresses that come from the browser. A fresh start has an empty one. */
export const pageStack = new PageStack((route) => {
  const page = routes.page(route);
  if (!page && route) tellNotFound(route);
  return page;
});

/** Follows routes: it opens pages and sheets, and starts actions. */
export const KivRouter = {
  /** Called once, at start-up. */
  setup(given: RouterSetup): void {
    setup = given;
    routes = new OnlineRoutes(given.templates);
  },

  /** Prefetches the pages that may be opened next ("module/ost/post"), the likeliest first. */
  prepare(commands: string[]): void {
    loadAhead(...commands.map((command) => () => routes.prepare(command)));
  },

  /** Prefetches a link's page and warms it up when idle, once per instance and page kind. */
  warmUp(prefix: string, route: string, handed?: unknown): void {
    const whole = wholeRoute(prefix, route);
    const command = parseRoute(whole)?.command;
    if (!command || warmedUp.has(command)) return;
    warmedUp.add(command);
    loadAhead(() => routes.prepare(command).then(() => warmUp(routes.page(whole, handed))));
  },

  /** Starts rendering the page of a link that a finger has just pressed. */
  expect(prefix: string, route: string, handed?: unknown): void {
    const whole = wholeRoute(prefix, route);
    pageStack.expect(whole, routes.page(whole, handed));
  },

  /** Resolves with the opened page's result when it is closed. */
  async link(origin: LinkOrigin, route: string, options: LinkOptions = {}): Promise<unknown> {
    const whole = wholeRoute(origin.prefix, route);
    const page = routes.page(whole, options.arguments);
    if (page) return pageStack.open(whole, page, modeOf(options));
    const { command = '', args = [] } = parseRoute(whole) ?? {};
    if (Object.hasOwn(actions, command)) return actions[command]?.(...args);
    const follow: Follow = (next) => KivRouter.link({ ...origin, prefix: '' }, next, options);
    const [family, sheet = ''] = command.split('/');
    if (family === 'actionsheet' && setup.openSheet?.(sheet, origin, follow)) return undefined;
    tellNotFound(whole);
    return undefined;
  },
};

const wholeRoute = (prefix: string, route: string) => route.replace(/^this\//, prefix);

function tellNotFound(route: string): void {
  console.warn('ROUTE NOT FOUND', route);
  setup.notFound?.(route);
}

function modeOf({ pushReplacement, pushAndRemoveUntil }: LinkOptions) {
  if (pushReplacement) return 'replace';
  return pushAndRemoveUntil ? 'clear' : 'push';
}
