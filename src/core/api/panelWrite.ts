import * as v from 'valibot';
import { ApiMan, isReady } from './apiMan';
import { text } from './fields';

const schema = v.object({ status: text });

/** How a write ended. */
export interface WriteOutcome {
  stored: boolean;
  /** It may have been stored although no reply says so. */
  unsure?: boolean;
  /** There was a reply, and it isn't a success. */
  refused?: boolean;
}

/** Posts a write, such as a comment or a vote. It is stored only if the panel says "success". */
export async function panelWrite(url: string, body: unknown): Promise<WriteOutcome> {
  const result = await ApiMan.get({ url, schema, isWrite: true }, body);
  const stored = isReady(result) && result.resData?.status === 'success';
  const refused = !stored && !result.unreachable;
  if (refused) console.error('HTTP ERROR: ', 'the panel refused the write');
  return { stored, unsure: result.unsure, refused };
}

export const unsureText = 'پاسخی نرسید و شاید ثبت شده باشد. پیش از تلاش دوباره بررسی کنید.';

/** Returns the message for a write that has failed, or whose outcome isn't known. */
export const failureOf = ({ unsure }: { unsure?: boolean }, failureText: string): string =>
  unsure ? unsureText : failureText;
