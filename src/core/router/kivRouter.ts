import type { Design } from '../design/design';
import { launch } from '../device/launcher';
import { PageStack } from '../navigation/pageStack';
import { prefetch } from '../page/prefetch';
import { warmUp } from '../page/warmUp';
import { encodeUriPart } from '../text/encodeUriPart';
import type { ModuleTemplate } from './moduleTemplate';
import { OnlineRoutes } from './onlineRoutes';
import { parseRoute, unescapeSlashes } from './routeParse';

export interface LinkOptions {
  /** Passed to the new page as `handed`. */
  arguments?: unknown;
  pushReplacement?: boolean;
  pushAndRemoveUntil?: boolean;
}

/** The page from which a link is followed. */
export interface LinkOrigin {
  prefix: string;
  /** The page's design, for a sheet that the link may open over it. */
  design?: Design;
}

type Follow = (route: string) => Promise<unknown>;
export type SheetOpener = (
  id: string,
  origin: LinkOrigin,
  follow: Follow,
) => Promise<unknown> | undefined;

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
  /** Opens a sheet of links. Resolves when it is closed; returns nothing for an unknown id. */
  openSheet?: SheetOpener;
}

let setup: RouterSetup = { templates: [] };
let routes = new OnlineRoutes([]);
const warmedUp = new Set<string>();

/**
 * The app's page stack. It also resolves URLs from the browser; a fresh start has an empty route.
 */
export const pageStack = new PageStack((route) => {
  const page = routes.page(route);
  if (!page && route) reportNotFound(route);
  return page;
});

/** Follows routes: opens pages and sheets, and runs actions. */
export const KivRouter = {
  /** Called once, at start-up. */
  setup(given: RouterSetup): void {
    setup = given;
    routes = new OnlineRoutes(given.templates);
  },

  /** Whether the route ("this/search") leads to a page. */
  hasPage: (prefix: string, route: string): boolean =>
    routes.page(absoluteRoute(prefix, route)) !== undefined,

  /** Prefetches the pages that may be opened next ("module/ost/post"), the likeliest first. */
  prepare(commands: string[]): void {
    prefetch(...commands.map((command) => () => routes.prepare(command)));
  },

  /** Prefetches a link's page and warms it up when idle, once per instance and page kind. */
  warmUp(prefix: string, route: string, handed?: unknown): void {
    const absolute = absoluteRoute(prefix, route);
    const command = parseRoute(absolute)?.command;
    if (!command || warmedUp.has(command)) return;
    warmedUp.add(command);
    prefetch(() => routes.prepare(command).then(() => warmUp(routes.page(absolute, handed))));
  },

  /** Starts rendering the page of a link that a finger has just pressed. */
  expect(prefix: string, route: string, handed?: unknown): void {
    const absolute = absoluteRoute(prefix, route);
    pageStack.expect(absolute, routes.page(absolute, handed));
  },

  /** Resolves when the opened page or sheet is closed, with a page's result. */
  async link(origin: LinkOrigin, route: string, options: LinkOptions = {}): Promise<unknown> {
    const absolute = absoluteRoute(origin.prefix, route);
    const page = routes.page(absolute, options.arguments);
    if (page) return pageStack.open(absolute, page, modeOf(options));
    const { command = '', args = [] } = parseRoute(absolute) ?? {};
    if (Object.hasOwn(actions, command)) return actions[command]?.(...args);
    const follow: Follow = (next) => KivRouter.link({ ...origin, prefix: '' }, next, options);
    const [family, sheet = ''] = command.split('/');
    const closed = family === 'actionsheet' ? setup.openSheet?.(sheet, origin, follow) : undefined;
    if (!closed) reportNotFound(absolute);
    return closed;
  },
};

const absoluteRoute = (prefix: string, route: string) => route.replace(/^this\//, prefix);

function reportNotFound(route: string): void {
  console.warn('ROUTE NOT FOUND', route);
}

function modeOf({ pushReplacement, pushAndRemoveUntil }: LinkOptions) {
  if (pushReplacement) return 'replace';
  return pushAndRemoveUntil ? 'clear' : 'push';
}
