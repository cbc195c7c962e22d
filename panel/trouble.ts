import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import * as v from 'valibot';
import { Refusal } from './refusal.ts';

const TroubleSchema = v.strictObject({
  /** A part of the address: of an endpoint, a module or a file. All endpoints when left out. */
  match: v.optional(v.string(), '/api/app/'),
  /** For how many calls; until it is taken back when left out. */
  times: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1)), Number.MAX_SAFE_INTEGER),
  /** Milliseconds to wait before the reply. */
  delay: v.optional(v.number(), 0),
  /** The HTTP status to fail with. */
  status: v.optional(v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599))),
  /** Sent in place of the reply, as it stands: "<html>" isn't JSON. */
  body: v.optional(v.string()),
});

export type Trouble = v.InferInput<typeof TroubleSchema>;
type ReadTrouble = v.InferOutput<typeof TroubleSchema>;

/** What the panel was told to do wrong. The newest trouble that fits a call is used. */
export class Troubles {
  #list: ReadTrouble[] = [];

  add(trouble: unknown): void {
    this.#list.unshift(v.parse(TroubleSchema, trouble));
  }

  clear(): void {
    this.#list = [];
  }

  /** Waits, fails or sends nonsense if this call is due for it; true when that was the reply. */
  async strike(url: string, response: ServerResponse): Promise<boolean> {
    const { delay, status, body } = this.#take(url) ?? {};
    if (delay) await wait(delay);
    if (body !== undefined) response.writeHead(status ?? 200).end(body);
    else if (status) throw new Refusal(status, 'told to fail');
    return body !== undefined;
  }

  #take(url: string): ReadTrouble | undefined {
    const trouble = this.#list.find(({ match }) => url.includes(match));
    if (trouble && --trouble.times === 0) this.#list.splice(this.#list.indexOf(trouble), 1);
    return trouble;
  }
}
