export interface CommandAndArgs {
  /** What is to be done: a page ("module/xn_mgbb8f4t/post") or an action ("web"). */
  command: string;
  args: string[];
}

/** What a view from the inside is called with, such as "module/xn_mgbb8f4t/post/5". */
const partFamily = ['module', 'component', 'skeleton'];

/** A number as a phone or a text message takes it. */
const integer = /^\s*[+-]?\d+\s*$/;
const phoneNumber = (part: string) => integer.test(part) || /^[*+]/.test(part);
const anything = () => true;

/** The actions: how many parts follow their word, and what the first of them must be. */
const actions: Record<string, [min: number, max: number, test: (part: string) => boolean]> = {
  none: [0, 0, anything],
  back: [0, 0, anything],
  web: [1, 1, anything],
  tel: [1, 1, phoneNumber],
  sms: [1, 2, (part) => integer.test(part)],
  mailto: [1, 1, anything],
};

/** Reads a route string. One that fits no form gives nothing. */
export function parseRoute(route: string): CommandAndArgs | undefined {
  const parts = route.split('/');
  const [word = '', first = ''] = parts;
  if (partFamily.includes(word) && parts.length >= 3) return commandOf(parts, 3);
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

/**
 * A route from its parts. A name or an address may hold a "/", which would split it in two: on the
 * way it is written "||".
 */
export function routeOf(...parts: string[]): string {
  return parts.map((part) => part.replaceAll('/', '||')).join('/');
}

export const unescapeSlashes = (arg: string): string => arg.replaceAll('||', '/');
