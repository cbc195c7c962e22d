import { dated } from './dates.ts';
import { findById, idOf } from './ids.ts';
import type { Post } from './post.ts';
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

interface Vote {
  comment_id: string;
  like: number;
  dislike: number;
}

/** The comments of one blog, oldest first: made when first asked for, then kept with the new ones. */
export class Comments {
  #ofPost = new Map<string, Comment[]>();
  #ownVotes = new Map<string, { like: number; dislike: number }>();

  constructor(
    readonly blog: number,
    readonly posts: Post[],
  ) {}

  of(postId: string): Comment[] {
    const comments = this.#ofPost.get(postId) ?? this.#make(findById(this.posts, postId));
    this.#ofPost.set(postId, comments);
    return comments;
  }

  add({ refId, comment, username, userId }: NewComment) {
    const comments = this.of(refId);
    const id = this.#idOf(refId, comments.length + 1);
    comments.push({ ...blank, ...dated(new Date()), id, username, user_id: userId, text: comment });
    return { status: 'success', comment_id: id, msg: '' };
  }

  /** The panel has one reader. Taking back a vote that was never given changes nothing. */
  vote({ comment_id, ...change }: Vote) {
    const postPlace = Math.floor(Number(comment_id.slice(4)) / perPost);
    const comment = findById(this.of(idOf('post', this.blog, postPlace)), comment_id);
    const own = this.#ownVotes.get(comment_id) ?? { like: 0, dislike: 0 };
    for (const kind of ['like', 'dislike'] as const) {
      const vote = Math.min(1, Math.max(0, own[kind] + change[kind]));
      comment[kind] += vote - own[kind];
      own[kind] = vote;
    }
    this.#ownVotes.set(comment_id, own);
    return { status: 'success' };
  }

  #idOf(postId: string, place: number): string {
    return idOf('comment', this.blog, Number(postId.slice(4)) * perPost + place);
  }

  #make({ id, date_gregorian }: Post): Comment[] {
    const number = Number(id.slice(4));
    const random = seededRandom(this.blog * 100_003 + number);
    const count = special[number] ?? random.pick([1, 3, 7, 24]);
    const posted = Date.parse(date_gregorian);
    return Array.from({ length: count }, (_, index) => ({
      ...dated(new Date(posted + index * 5_000_000)),
      id: this.#idOf(id, index + 1),
      username: personName(random),
      user_id: null,
      text: comments[(number + index * 4) % comments.length] ?? '',
      like: random.below(60),
      dislike: random.below(12),
      profile_image: random.chance(0.7) ? `/media/square-${random.below(8) + 1}.webp` : null,
    }));
  }
}

/** How many comments the first posts have: several pages, or none. */
const special: Record<number, number> = { 1: 45, 2: 20, 6: 0 };

const perPost = 100_000;
const blank = { like: 0, dislike: 0, profile_image: null };
