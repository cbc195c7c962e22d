import * as v from 'valibot';
import { settings } from '@/settings';
import { isPhone } from '../device/isPhone';
import { exchange } from './exchange';

/** A panel endpoint: its URL and the schema of its reply. */
export interface ApiManSetuper<Res> {
  url: string;
  /** Defaults to POST. Only the online gallery uses GET. */
  method?: 'GET' | 'POST';
  /** The body is JSON either way, but some endpoints expect it to be labelled as plain text. */
  plainText?: boolean;
  /** The call stores something, so giving up early could make the user send it twice. */
  isWrite?: boolean;
  schema: v.GenericSchema<unknown, Res>;
}

/** The outcome of a call. `statusCode` is the HTTP status, or -1 without a readable reply. */
export interface ApiResult<Res> {
  statusCode: number;
  message: string;
  resData?: Res;
  /** No complete reply arrived, for example while offline. */
  unreachable?: boolean;
  /** The panel may have handled the request nonetheless. */
  unsure?: boolean;
  /** The HTTP status of a reply that couldn't be parsed. */
  unreadStatus?: number;
}

/**
 * How long the panel may be silent. The packed app gets a reply all at once, so there a slow transfer
 * counts as silence.
 */
const silenceMs = { read: isPhone ? 90_000 : 30_000, write: 180_000 };

/** A gateway has given up on the panel, which may still be working on the request. */
const gatewayTimeout = 504;

export const ApiMan = {
  /** Performs one call; `body` may be a promise. Never throws: a failure has the status code -1. */
  async get<Res>(setup: ApiManSetuper<Res>, body?: unknown): Promise<ApiResult<Res>> {
    const isOnline = navigator.onLine;
    let reply: Awaited<ReturnType<typeof exchange>> | undefined;
    try {
      const request = requestOf(setup, body instanceof Promise ? await body : body);
      reply = await exchange(setup.url, request, silenceMs[setup.isWrite ? 'write' : 'read']);
      const { status: statusCode, statusText: message } = reply;
      if (!isReady({ statusCode })) console.error('HTTP ERROR: ', statusCode, message);
      const json: unknown = JSON.parse(reply.text);
      const refused = isRefusal(setup.schema, json);
      if (refused) console.error('HTTP ERROR: ', 'the panel refused the request');
      const resData = refused ? undefined : v.parse(setup.schema, json);
      return { statusCode, message, resData, unsure: statusCode === gatewayTimeout };
    } catch (error) {
      // Native errors and server error pages may quote the URL, including the token and the query.
      const message = describe(error)
        .replaceAll(settings.appToken, 'TOKEN')
        .replace(/TOKEN\?\S*/g, 'TOKEN');
      console.error('HTTP ERROR: ', message);
      const unsure = reply ? reply.status === gatewayTimeout : isOnline;
      return { statusCode: -1, message, unreachable: !reply, unsure, unreadStatus: reply?.status };
    }
  },
};

/**
 * Whether a reply holds an error in place of what was requested, such as `{"status": "error"}`. Most
 * schemas would read that as an empty list.
 */
function isRefusal(schema: v.GenericSchema, json: unknown): boolean {
  const reply: Record<string, unknown> = Object(json);
  const requested = 'entries' in schema ? Object.keys(schema.entries as object) : [];
  if (requested.some((key) => reply[key] != null)) return false;
  const status = reply.status ?? 'success';
  return Boolean(reply.error) || (status !== 'success' && status !== true);
}

export const isReady = ({ statusCode }: { statusCode: number }): boolean =>
  statusCode >= 200 && statusCode <= 299;

function requestOf({ method = 'POST', plainText }: ApiManSetuper<unknown>, body: unknown) {
  if (method === 'GET' || body === undefined) return { method };
  const headers = { 'Content-Type': plainText ? 'text/plain; charset=utf-8' : 'application/json' };
  return { method, headers, body: JSON.stringify(body) };
}

/** These errors' own messages quote the reply, which may hold the session key. This one doesn't. */
function describe(error: unknown): string {
  if (error instanceof v.ValiError) {
    const [issue] = error.issues;
    return `${v.getDotPath(issue) ?? 'reply'}: expected ${issue.expected ?? issue.type}`;
  }
  if (error instanceof SyntaxError) return 'the reply is not JSON';
  return error instanceof Error ? error.message : String(error);
}
