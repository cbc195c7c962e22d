import { generalUrl, panelUrl } from '@/core/api/panelUrl';
import { panelWrite } from '@/core/api/panelWrite';
import { BlocSubject } from '@/core/state/subject';
import type { CommentedItem } from './comment';
import { RateController } from './rates';

export interface NewRating {
  /** The key under which the vote request names the item. */
  idKey: 'productId' | 'musicId';
  rate: number;
}

interface NewComment {
  name: string;
  comment: string;
  /** Empty when signed out. */
  userId: string;
  rating?: NewRating;
}

/** Sends one comment and then its rating. A retry skips the comment if the panel already has it. */
export class AddCommentState {
  readonly subject = new BlocSubject({ sending: false, commentStored: false });

  constructor(private readonly item: CommentedItem) {}

  /** Returns true once the panel has accepted everything. */
  async registerComment(draft: NewComment): Promise<boolean> {
    const earlier = this.subject.value.commentStored;
    this.subject.add({ sending: true, commentStored: earlier });
    const stored = earlier || (await this.#sendComment(draft));
    const done = stored && (!draft.rating || (await this.#sendRating(draft.rating, draft.userId)));
    this.subject.add({ sending: false, commentStored: stored && !done });
    return done;
  }

  #sendComment({ name, comment, userId }: NewComment): Promise<boolean> {
    const { module, itemId } = this.item;
    const body = { comment: { refId: itemId, comment, username: name, userId } };
    return panelWrite(generalUrl(module, 'comments/add'), body);
  }

  async #sendRating({ idKey, rate }: NewRating, userId: string): Promise<boolean> {
    const { module, itemId } = this.item;
    const body = { vote: { [idKey]: itemId, vote: rate.toFixed(1) } };
    if (!(await panelWrite(panelUrl(module, 'addVote'), body))) return false;
    // The panel has the vote, so a storage failure must not make the user send it again.
    await RateController.addToRatesList({
      pageId: module.id,
      productId: itemId,
      userId,
      rate,
    }).catch((error) => console.error("The rating can't be stored:", error));
    return true;
  }
}
