export interface CommandAndArgs {
  /** A page ("module/xn_mgbb8f4t/post") or an action ("web"). */
  command: string;
  args: string[];
}

/** The first segments of routes whose command has three, as in "module/xn_mgbb8f4t/post/5". */
const viewFamilies = ['module', 'component', 'skeleton'];

/** A plain phone number, optionally with a sign. */
const integer = /^\s*[+-]?\d+\s*$/;
const phoneNumber = (part: string) => integer.test(part) || /^[*+]/.test(part);
const anything = () => true;

/** Each action's minimum and maximum number of arguments, and a test for the first one. */
const actions: Record<string, [min: number, max: number, test: (part: string) => boolean]> = {
  none: [0, 0, anything],
  back: [0, 0, anything],
  web: [1, 1, anything],
  tel: [1, 1, phoneNumber],
  sms: [1, 2, (part) => integer.test(part)],
  mailto: [1, 1, anything],
};

/** Parses a route. Returns undefined if it is malformed. */
export function parseRoute(route: string): CommandAndArgs | undefined {
  const parts = route.split('/');
  const [word = '', first = ''] = parts;
  if (viewFamilies.includes(word) && parts.length >= 3) return commandOf(parts, 3);
  if (word === 'actionsheet' && parts.length === 2) return commandOf(parts, 2);
  if (!Object.hasOwn(actions, word)) return undefined;
  const [min, max, test] = actions[word] as (typeof actions)[string];
  const count = parts.length - 1;
  const fits = count >= min && count <= max && (count === 0 || test(first));
  return fits ? commandOf(parts, 1) : undefined;
}

function commandOf(parts: string[], length: number): CommandAndArgs {
  return { command: parts.slice(0, length).join('/'), args: parts.slice(length) };
}

/** Joins segments into a route, escaping any "/" within them as "||". */
export function routeOf(...parts: string[]): string {
  return parts.map((part) => part.replaceAll('/', '||')).join('/');
}

export const unescapeSlashes = (arg: string): string => arg.replaceAll('||', '/');
