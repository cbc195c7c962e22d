/*
 * Describes the replies of the album's requests as valibot schemas and derives the types from
 * them, so that checks and types can't drift apart. The list replies share `SingleMusic` and
 * `Category`.
 */
import * as v from 'valibot';
import { list, text } from '@/core/api/fields';
import { Category } from '@/features/categories/category';
import { Comment } from '@/features/comments/comment';

/**
 * Stored favourites reuse these entries, so a change here also changes what is accepted from the
 * device.
 */
export const SingleMusic = v.object({
  id: text,
  name: text,
  singer: text,
  description: text,
  cover: text,
  sound: text,
});
export type SingleMusic = v.InferOutput<typeof SingleMusic>;

/** The reply of every music list. Without `setting` it is a refusal, not an empty list. */
export const MusicListRes = v.object({
  setting: v.object({ favorites_image: text }),
  categories: list(Category),
  allMusic: list(SingleMusic),
});
export type MusicListRes = v.InferOutput<typeof MusicListRes>;

/**
 * Adds a required `oneCategory` to the fields of a music list: a reply without it is an error,
 * like one without `setting`.
 */
export const CategoryPageRes = v.object({ ...MusicListRes.entries, oneCategory: Category });

export const CategoryListRes = v.object({ categories: list(Category) });
export type CategoryListRes = v.InferOutput<typeof CategoryListRes>;

export const CommentsRes = v.object({ commentOfMusic: list(Comment) });
export type CommentsRes = v.InferOutput<typeof CommentsRes>;
