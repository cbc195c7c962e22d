import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import * as v from 'valibot';
import { Refusal } from './refusal.ts';

const TroubleSchema = v.strictObject({
  /** A substring of the URL: an endpoint, a module or a file. Defaults to all endpoints. */
  match: v.optional(v.string(), '/api/app/'),
  /** The number of calls affected. By default it lasts until it is cleared. */
  times: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1)), Number.MAX_SAFE_INTEGER),
  /** Milliseconds to wait before the reply. */
  delay: v.optional(v.number(), 0),
  /** The HTTP status to fail with. */
  status: v.optional(v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599))),
  /** Sent verbatim instead of the reply, for example "<html>". */
  body: v.optional(v.string()),
});

export type Trouble = v.InferInput<typeof TroubleSchema>;
type ReadTrouble = v.InferOutput<typeof TroubleSchema>;

/** Injected failures and delays. The newest one that matches a call applies. */
export class Troubles {
  #list: ReadTrouble[] = [];

  add(trouble: unknown): void {
    this.#list.unshift(v.parse(TroubleSchema, trouble));
  }

  clear(): void {
    this.#list = [];
  }

  /** Applies the matching trouble, if any. Returns true if that has sent the reply. */
  async apply(url: string, response: ServerResponse): Promise<boolean> {
    const { delay, status, body } = this.#take(url) ?? {};
    if (delay) await wait(delay);
    if (body !== undefined) response.writeHead(status ?? 200).end(body);
    else if (status) throw new Refusal(status, 'injected failure');
    return body !== undefined;
  }

  #take(url: string): ReadTrouble | undefined {
    const trouble = this.#list.find(({ match }) => url.includes(match));
    if (trouble && --trouble.times === 0) this.#list.splice(this.#list.indexOf(trouble), 1);
    return trouble;
  }
}
