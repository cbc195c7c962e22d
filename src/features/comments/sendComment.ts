import { generalUrl, panelUrl } from '@/core/api/panelUrl';
import { panelWrite, type WriteOutcome } from '@/core/api/panelWrite';
import type { CommentedItem } from './comment';
import { type CommentValues, panelNames } from './commentFields';
import { RateController } from './rates';

export interface NewRating {
  /** The key under which the vote request names the item. */
  idKey: 'productId' | 'musicId';
  rate: number;
}

/** `userId` is empty when signed out. */
interface Writer extends CommentedItem {
  userId: string;
}

export function sendComment({ module, itemId, userId }: Writer, values: CommentValues) {
  const names = Object.entries(panelNames) as [keyof CommentValues, string][];
  const fields = Object.fromEntries(names.map(([field, name]) => [name, values[field]]));
  const body = { comment: { refId: itemId, ...fields, userId } };
  return panelWrite(generalUrl(module, 'comments/add'), body);
}

export async function sendRating(
  { module, itemId, userId }: Writer,
  { idKey, rate }: NewRating,
): Promise<WriteOutcome> {
  const body = { vote: { [idKey]: itemId, vote: rate.toFixed(1) } };
  const outcome = await panelWrite(panelUrl(module, 'addVote'), body);
  if (!outcome.stored) return outcome;
  // The panel has the vote, so a storage failure must not make the user send it again.
  await RateController.addToRatesList({ pageId: module.id, productId: itemId, userId, rate }).catch(
    (error) => console.error("The rating can't be stored:", error),
  );
  return outcome;
}
