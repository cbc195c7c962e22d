import * as v from 'valibot';
import { settings } from '@/settings';
import { takeEarlyReply } from './earlyReply';

/** A panel endpoint: its URL and the schema of its reply. */
export interface ApiManSetuper<Res> {
  url: string;
  /** Defaults to POST. Only the online gallery uses GET. */
  method?: 'GET' | 'POST';
  /** The body is JSON either way, but some endpoints expect it to be labelled as plain text. */
  plainText?: boolean;
  schema: v.GenericSchema<unknown, Res>;
}

/** The outcome of a call. `statusCode` is the HTTP status, or -1 without a readable reply. */
export interface ApiResult<Res> {
  statusCode: number;
  message: string;
  resData?: Res;
  /** No reply arrived, for example while offline. */
  unreachable?: boolean;
  /** The HTTP status of a reply that couldn't be parsed. */
  unreadStatus?: number;
}

/** A request fails if the panel has not replied by then. */
const timeoutMs = 30_000;

export const ApiMan = {
  /** Performs one call; `body` may be a promise. Never throws: a failure has the status code -1. */
  async get<Res>(setup: ApiManSetuper<Res>, body?: unknown): Promise<ApiResult<Res>> {
    let reply: Response | undefined;
    try {
      const request = requestOf(setup, body instanceof Promise ? await body : body);
      const pending = takeEarlyReply(setup.url) ?? fetch(setup.url, request);
      reply = await Promise.race([pending, rejectOnAbort(request.signal)]);
      if (!reply.ok) console.error('HTTP ERROR: ', reply.status, reply.statusText);
      const json: unknown = await reply.json();
      const refused = isRefusal(setup.schema, json);
      if (refused) console.error('HTTP ERROR: ', 'the panel refused the request');
      const resData = refused ? undefined : v.parse(setup.schema, json);
      return { statusCode: reply.status, message: reply.statusText, resData };
    } catch (error) {
      // Native errors and server error pages may quote the URL, including the token and the query.
      const message = describe(error)
        .replaceAll(settings.appToken, 'TOKEN')
        .replace(/TOKEN\?\S*/g, 'TOKEN');
      console.error('HTTP ERROR: ', message);
      return { statusCode: -1, message, unreachable: !reply, unreadStatus: reply?.status };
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

/** The packed app sends requests natively, which ignores the abort signal. */
const rejectOnAbort = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

function requestOf({ method = 'POST', plainText }: ApiManSetuper<unknown>, body: unknown) {
  const signal = AbortSignal.timeout(timeoutMs);
  if (method === 'GET' || body === undefined) return { method, signal };
  const headers = { 'Content-Type': plainText ? 'text/plain; charset=utf-8' : 'application/json' };
  return { method, signal, headers, body: JSON.stringify(body) };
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
