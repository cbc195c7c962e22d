/*
 * Keeps the comments of a set of items in memory and lets callers list, add and vote. An item's
 * list is generated when first asked for and then kept, and new comments are pushed onto that same
 * array. Sample content is seeded by the item's id, so it is the same on each run until someone
 * adds or votes.
 */
import { dated } from './dates.ts';
import { findById, idOf, numberOf } from './ids.ts';
import { seededRandom } from './random.ts';
import { comments } from './stories.ts';
import { personName } from './words.ts';

interface Comment {
  id: string;
  username: string | null;
  user_id: string | null;
  text: string;
  like: number;
  dislike: number;
  date: string;
  date_gregorian: string;
  profile_image: string | null;
}

interface NewComment {
  refId: string;
  comment: string;
  username: string | null;
  userId: string | null;
}

/**
 * `like` and `dislike` are changes to the reader's vote, not totals.
 */
interface Vote {
  comment_id: string;
  like: number;
  dislike: number;
}

/** A post, a product or a song. */
interface Item {
  id: string;
  /** Sample comments are dated after this day. */
  date_gregorian?: string;
}

/** The comments of one module instance, oldest first. Samples are generated on first access. */
export class Comments {
  #byItem = new Map<string, Comment[]>();
  #ownVotes = new Map<string, { like: number; dislike: number }>();

  constructor(
    private readonly items: Item[],
    private readonly texts: readonly string[] = comments,
  ) {}

  /**
   * Returns the stored array itself, so later additions show up in it. An id outside `items` is
   * refused with a 404.
   */
  of(itemId: string): Comment[] {
    const comments =
      this.#byItem.get(itemId) ?? sampleComments(findById(this.items, itemId), this.texts);
    this.#byItem.set(itemId, comments);
    return comments;
  }

  add({ refId, comment, username, userId }: NewComment) {
    const comments = this.of(refId);
    // Nothing here removes comments, so the length plus one is a free number: 46 after 45 samples.
    const id = idOf('comment', refId, comments.length + 1);
    comments.push({ ...blank, ...dated(new Date()), id, username, user_id: userId, text: comment });
    return { status: 'success', comment_id: id, msg: '' };
  }

  /** Votes carry no user, so all count as one reader's. Undoing a missing vote changes nothing. */
  vote({ comment_id, ...change }: Vote) {
    // Searches just the lists that `of` has already built.
    const comment = findById([...this.#byItem.values()].flat(), comment_id);
    const own = this.#ownVotes.get(comment_id) ?? { like: 0, dislike: 0 };
    for (const kind of ['like', 'dislike'] as const) {
      // Clamps the reader's own vote to 0 or 1 and passes on just the difference. A second like
      // goes from 1 to 2, is cut to 1 and adds 0; taking it back adds -1.
      const vote = Math.min(1, Math.max(0, own[kind] + change[kind]));
      comment[kind] += vote - own[kind];
      own[kind] = vote;
    }
    this.#ownVotes.set(comment_id, own);
    return { status: 'success' };
  }
}

const blank = { like: 0, dislike: 0, profile_image: null };

/** Fixed comment counts by item number: several pages, exactly one page, none. */
const fixedCounts: Record<number, number> = { 1: 45, 2: 20, 6: 0 };

function sampleComments(
  { id, date_gregorian = '2026-11-01' }: Item,
  texts: readonly string[],
): Comment[] {
  const number = numberOf(id);
  const random = seededRandom(`comments of ${id}`);
  // `??` keeps the fixed count 0, which `||` would replace with a random one.
  const count = fixedCounts[number] ?? random.pick([1, 3, 7, 24]);
  // Dates rise by 5,000 seconds per comment, which gives the oldest-first order. With seven texts,
  // the step of 4 uses each once before repeating: item 1 takes 1, 5, 2, 6, 3, 0, 4.
  return Array.from({ length: count }, (_, index) => ({
    ...dated(new Date(Date.parse(date_gregorian) + index * 5_000_000)),
    id: idOf('comment', id, index + 1),
    username: personName(random),
    user_id: null,
    text: texts[(number + index * 4) % texts.length] ?? '',
    like: random.below(60),
    dislike: random.below(12),
    profile_image: random.chance(0.7) ? `/media/square-${random.below(8) + 1}.webp` : null,
  }));
}
