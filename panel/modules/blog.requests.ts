import * as v from 'valibot';

const id = v.pipe(v.string(), v.regex(/^[0-9a-f]{24}$/, 'an id has 24 hexadecimal digits'));
const idOrAll = v.union([v.literal(''), id]);
const wanted = v.strictObject({});
const count = v.pipe(v.number(), v.integer(), v.minValue(1));

/** Names the parts of the blog that the reply is to hold; the keys go in this order. */
export const BlogRequest = v.pipe(
  v.strictObject({
    topicPost: v.optional(wanted),
    setting: v.optional(wanted),
    categoriesWithPosts: v.optional(wanted),
    categories: v.optional(v.strictObject({ parentCatId: idOrAll })),
    oneCategory: v.optional(v.strictObject({ catId: id })),
    posts: v.optional(
      v.strictObject({
        page: count,
        limit: count,
        catId: idOrAll,
        sort: v.strictObject({ date: v.literal(-1) }),
        search: v.nullable(v.pipe(v.string(), v.nonEmpty('null when there is no search text'))),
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

export const AddCommentRequest = v.strictObject({
  comment: v.strictObject({
    refId: id,
    comment: v.pipe(v.string(), v.nonEmpty()),
    username: v.nullable(v.string()),
    userId: v.nullable(v.string()),
  }),
});

const change = v.picklist([-1, 0, 1]);

/** Changes of the reader's own vote: 1 gives it, -1 takes it back. */
export const VoteRequest = v.strictObject({
  likeDislike: v.pipe(
    v.strictObject({ comment_id: id, like: change, dislike: change }),
    v.check(({ like, dislike }) => like + dislike < 2, 'a like and a dislike exclude each other'),
  ),
});
