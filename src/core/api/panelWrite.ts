import * as v from 'valibot';
import { ApiMan } from './apiMan';

const schema = v.object({ status: v.literal('success') });

/** Posts a write, such as a comment or a vote. Returns true only if the reply says "success". */
export async function panelWrite(url: string, body: unknown): Promise<boolean> {
  const { resData } = await ApiMan.get({ url, schema }, body);
  return resData !== undefined;
}
