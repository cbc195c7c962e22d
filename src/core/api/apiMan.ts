import * as v from 'valibot';
import { settings } from '@/settings';
import { takeEarlyReply } from './earlyReply';

/** One endpoint of the panel: where it is and how its reply is read. */
export interface ApiManSetuper<Res> {
  url: string;
  /** Every endpoint is posted to, but for the online gallery's. */
  method?: 'GET' | 'POST';
  /** The body is JSON either way, but some endpoints expect it to be labelled as plain text. */
  plainText?: boolean;
  schema: v.GenericSchema<unknown, Res>;
}

/** How a call ended: the HTTP status, or -1 when no readable reply came. */
export interface ApiResult<Res> {
  statusCode: number;
  message: string;
  resData?: Res;
  /** No reply came at all, as without a network. */
  unreachable?: boolean;
  /** The HTTP status of a reply that came but couldn't be read. */
  unreadStatus?: number;
  /** The reply had none of the keys that the schema reads, as with `{"error": …}`. */
  blank?: boolean;
}

/** A panel that accepts the connection and then says nothing is given up on after this time. */
const patience = 30_000;

export const ApiMan = {
  /** Performs one call; `body` may be a promise. Never throws: a failure has the status code -1. */
  async get<Res>(setup: ApiManSetuper<Res>, body?: unknown): Promise<ApiResult<Res>> {
    let reply: Response | undefined;
    try {
      const request = requestOf(setup, body instanceof Promise ? await body : body);
      const asked = takeEarlyReply(setup.url) ?? fetch(setup.url, request);
      reply = await Promise.race([asked, givenUp(request.signal)]);
      if (!reply.ok) console.error('HTTP ERROR: ', reply.status, reply.statusText);
      const json: unknown = await reply.json();
      const resData = v.parse(setup.schema, json);
      const blank = isBlank(setup.schema, json);
      return { statusCode: reply.status, message: reply.statusText, resData, blank };
    } catch (error) {
      // The phone's errors, and a server's error pages, may quote the address and its query.
      const message = describe(error)
        .replaceAll(settings.appToken, 'TOKEN')
        .replace(/TOKEN\?\S*/g, 'TOKEN');
      console.error('HTTP ERROR: ', message);
      return { statusCode: -1, message, unreachable: !reply, unreadStatus: reply?.status };
    }
  },
};

function isBlank(schema: v.GenericSchema, json: unknown): boolean {
  const keys = 'entries' in schema ? Object.keys(schema.entries as object) : [];
  return keys.length > 0 && !keys.some((key) => Object.hasOwn(Object(json), key));
}

export const isReady = ({ statusCode }: { statusCode: number }): boolean =>
  statusCode >= 200 && statusCode <= 299;

/** In the packed app the phone sends the request, and takes no notice of its signal. */
const givenUp = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });

function requestOf({ method = 'POST', plainText }: ApiManSetuper<unknown>, body: unknown) {
  const signal = AbortSignal.timeout(patience);
  if (method === 'GET' || body === undefined) return { method, signal };
  const headers = { 'Content-Type': plainText ? 'text/plain; charset=utf-8' : 'application/json' };
  return { method, signal, headers, body: JSON.stringify(body) };
}

/** Never quotes the reply, as these errors' own messages do: it may hold the session key. */
function describe(error: unknown): string {
  if (error instanceof v.ValiError) {
    const [issue] = error.issues;
    return `${v.getDotPath(issue) ?? 'reply'}: expected ${issue.expected ?? issue.type}`;
  }
  if (error instanceof SyntaxError) return 'the reply is not JSON';
  return error instanceof Error ? error.message : String(error);
}
