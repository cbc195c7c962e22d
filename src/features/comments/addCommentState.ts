import type { FormEntries } from '@/components/form/formEntries';
import { generalUrl, panelUrl } from '@/core/api/panelUrl';
import { panelWrite, type WriteOutcome } from '@/core/api/panelWrite';
import type { StackEntry } from '@/core/navigation/pageStack';
import { perUser } from '@/core/state/globalState';
import { BlocSubject } from '@/core/state/subject';
import type { CommentedItem } from './comment';
import { type CommentValues, panelNames } from './commentFields';
import { RateController } from './rates';

export interface NewRating {
  /** The key under which the vote request names the item. */
  idKey: 'productId' | 'musicId';
  rate: number;
}

interface NewComment extends CommentedItem {
  values: CommentValues;
  /** Empty when signed out. */
  userId: string;
  rating?: NewRating;
}

/** The comment that a user is writing on one item. */
class AddCommentState {
  readonly entries = new BlocSubject<FormEntries>({});
  /** The chosen stars, or 0. */
  readonly rate = new BlocSubject(0);
  readonly subject = new BlocSubject({ sending: false, commentStored: false });
  /** The page on which the form was shown last. */
  page?: StackEntry;

  /**
   * Sends the comment and then its rating, and empties the form once the panel has stored both. A retry
   * skips the comment if the panel already has it.
   */
  async registerComment(draft: NewComment): Promise<WriteOutcome> {
    const { commentStored } = this.subject.value;
    this.subject.add({ sending: true, commentStored });
    const comment = commentStored ? { stored: true } : await this.#sendComment(draft);
    const { rating } = draft;
    const outcome = comment.stored && rating ? await this.#sendRating(draft, rating) : comment;
    if (outcome.stored) {
      this.entries.add({});
      this.rate.add(0);
    }
    this.subject.add({ sending: false, commentStored: comment.stored && !outcome.stored });
    return outcome;
  }

  #sendComment({ module, itemId, values, userId }: NewComment): Promise<WriteOutcome> {
    const names = Object.entries(panelNames) as [keyof CommentValues, string][];
    const fields = Object.fromEntries(names.map(([field, name]) => [name, values[field]]));
    const body = { comment: { refId: itemId, ...fields, userId } };
    return panelWrite(generalUrl(module, 'comments/add'), body);
  }

  async #sendRating(
    { module, itemId, userId }: NewComment,
    { idKey, rate }: NewRating,
  ): Promise<WriteOutcome> {
    const body = { vote: { [idKey]: itemId, vote: rate.toFixed(1) } };
    const outcome = await panelWrite(panelUrl(module, 'addVote'), body);
    if (!outcome.stored) return outcome;
    // The panel has the vote, so a storage failure must not make the user send it again.
    await RateController.addToRatesList({
      pageId: module.id,
      productId: itemId,
      userId,
      rate,
    }).catch((error) => console.error("The rating can't be stored:", error));
    return outcome;
  }
}

const stateOf = perUser<[undefined, string], AddCommentState>(() => new AddCommentState());

/** Outlives the page, so that closing it loses no text, and a comment on its way isn't sent twice. */
export const addCommentState = ({ module, itemId }: CommentedItem): AddCommentState =>
  stateOf(undefined, `${module.id}/${itemId}`);
