/*
 * Turns a request's URL into the endpoint that answers it, or throws a `Refusal` with the status
 * to send.
 */
import { directories } from '../src/catalogue/directories.ts';
import type { Endpoint, Endpoints } from './endpoint.ts';
import { Refusal } from './refusal.ts';

export interface Target {
  /** Identifies the call in the log, without the token. */
  name: string;
  moduleId: string;
  query: URLSearchParams;
  endpoint: Endpoint;
}

/**
 * Resolves a URL to its endpoint. There are two forms, and only a pay request has a query:
 * /api/app/TYPE/ENDPOINT/MODULE-ID/TOKEN and /api/app/general/SERVICE/ACTION/TYPE/MODULE-ID/TOKEN.
 */
export function findTarget(url: string, token: string, modules: Record<string, Endpoints>): Target {
  // Elsewhere a "?" stays in the last segment, so the token doesn't match and the answer is 403.
  const [path = '', search] = url.includes('/payment/pay/') ? url.split('?') : [url];
  const segments = path.replace('/api/app/', '').split('/');
  // `splice(0)` empties the array and `push` refills it: general/S/A/T/M/K becomes T, "S/A", M, K.
  if (segments[0] === 'general') segments.push(...generalToPlain(segments.splice(0)));
  const [type = '', name = '', moduleId = '', sentToken, ...rest] = segments;
  // Exactly four segments may remain. Even a trailing slash adds a fifth, empty one.
  if (sentToken === undefined || rest.length > 0) throw new Refusal(404, 'address: wrong form');
  if (sentToken !== token) throw new Refusal(403, 'address: wrong app token');
  const instances = own<Record<string, string>>(directories, type) ?? {};
  // The module must be listed under this very type, not just under another.
  if (!moduleId || !Object.values(instances).includes(moduleId))
    throw new Refusal(404, `address: no module "${moduleId}" of type "${type}"`);
  const endpoint = own(own(modules, type) ?? {}, name);
  if (!endpoint) throw new Refusal(404, `address: ${type} has no endpoint "${name}"`);
  return {
    name: `${type}/${name}/${moduleId}`,
    moduleId,
    query: new URLSearchParams(search),
    endpoint,
  };
}

function generalToPlain([, service, action, type = '', ...rest]: string[]): string[] {
  return [type, `${service}/${action}`, ...rest];
}

/**
 * Ignores inherited members, so a path segment such as "constructor" finds nothing.
 */
function own<Value>(record: Record<string, Value>, key: string): Value | undefined {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}
