import type { Design } from '../design/design';
import { launch } from '../device/launcher';
import { PageStack } from '../navigation/pageStack';
import { loadAhead } from '../page/loadAhead';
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

/** Also opens the addresses that the browser brings; an app that is just started has none. */
export const pageStack = new PageStack((route) => {
  const page = routes.page(route);
  if (!page && route) tellNotFound(route);
  return page;
});

/** The one door through which the app moves between pages and starts what a tap asks for. */
export const KivRouter = {
  /** Told once, at start-up: what routes lead to. */
  setup(given: RouterSetup): void {
    setup = given;
    routes = new OnlineRoutes(given.templates);
  },

  /** Has the pages at hand that may be opened next ("module/ost/post"), the likeliest first. */
  prepare(commands: string[]): void {
    loadAhead(...commands.map((command) => () => routes.prepare(command)));
  },

  /** Begins to draw the page of a link that a finger has just come down on. */
  expect(prefix: string, route: string, handed?: unknown): void {
    const whole = wholeRoute(prefix, route);
    pageStack.expect(whole, routes.page(whole, handed));
  },

  /** Completes when the opened page is closed, with the value that it was closed with. */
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
