import * as v from 'valibot';
import { count, text } from '@/core/api/fields';
import type { PanelModule } from '@/core/api/panelUrl';

export const Comment = v.object({
  id: text,
  username: text,
  text: text,
  like: count,
  dislike: count,
  date: text,
  profile_image: text,
});
export type Comment = v.InferOutput<typeof Comment>;

/** What comments belong to: a post, a product or a track of one module instance. */
export interface CommentedItem {
  module: PanelModule;
  itemId: string;
}
