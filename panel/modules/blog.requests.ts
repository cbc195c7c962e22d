/*
 * Describes what a blog's requests may contain. The comment and vote shapes are also used by the
 * album and the shop, so a change to them affects all three.
 */
import * as v from 'valibot';
import { categorySections, count, id, idOrAll, sortAndSearch, wanted } from './requestParts.ts';

/** Selects the sections of the reply. The keys must be in this order. */
export const BlogRequest = v.pipe(
  v.strictObject({
    topicPost: v.optional(wanted),
    setting: v.optional(wanted),
    categoriesWithPosts: v.optional(wanted),
    ...categorySections,
    posts: v.optional(
      v.strictObject({
        page: count,
        limit: count,
        catId: idOrAll,
        ...sortAndSearch,
      }),
    ),
    post: v.optional(v.strictObject({ postId: id })),
    commentOfPost: v.optional(v.strictObject({ page: count, limit: count, postId: id })),
  }),
  v.check(
    ({ categories, categoriesWithPosts }) => !categories === !categoriesWithPosts,
    '"categories" and "categoriesWithPosts" go together',
  ),
);

export type BlogRequest = v.InferOutput<typeof BlogRequest>;

/**
 * The two user fields may be null but not absent.
 */
export const AddCommentRequest = v.strictObject({
  comment: v.strictObject({
    refId: id,
    comment: v.pipe(v.string(), v.nonEmpty()),
    username: v.nullable(v.string()),
    userId: v.nullable(v.string()),
  }),
});

/**
 * Switching from a dislike to a like is sent as like 1 and dislike -1, which adds up to 0 and
 * passes the check below. Only 1 with 1 reaches the forbidden 2.
 */
const change = v.picklist([-1, 0, 1]);

/** Changes to the reader's own vote: 1 adds it, -1 removes it. */
export const VoteRequest = v.strictObject({
  likeDislike: v.pipe(
    v.strictObject({ comment_id: id, like: change, dislike: change }),
    v.check(({ like, dislike }) => like + dislike < 2, 'a like and a dislike exclude each other'),
  ),
});
