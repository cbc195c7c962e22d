/*
 * Checks against the real box how repeated and opposite votes change the stored record of a
 * comment.
 */
import { beforeEach, expect, test } from 'vitest';
import { LikeDislikeController, likeDislikeBox } from './commentVotes';

// The first `likeComment` expects true, but a like left in the box would turn it into a
// withdrawal.
beforeEach(() => likeDislikeBox.clear());

test('a vote is kept until it is repeated or replaced, for one comment only', async () => {
  const { likeComment, disLikeComment } = LikeDislikeController;
  const mine = ['blog', '5', '1'] as const;
  expect(await likeComment(...mine)).toBe(true);
  expect(await likeComment(...mine)).toBe(false);
  expect(await likeComment(...mine)).toBe(true);
  expect(await disLikeComment(...mine)).toBe(true);
  expect(await likeDislikeBox.get('blog-5-1')).toMatchObject({ like: false, dislike: true });
  // Same comment id under another item, so the key differs: `blog-6-1`.
  expect(await likeComment('blog', '6', '1')).toBe(true);
  expect(await likeDislikeBox.get('blog-5-1')).toMatchObject({ like: false, dislike: true });
});
