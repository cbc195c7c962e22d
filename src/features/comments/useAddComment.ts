import { formState } from '@/components/form/formState';
import { failureOf, type WriteOutcome } from '@/core/api/panelWrite';
import { pageStack } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import { useUser } from '@/core/session/user';
import { useSubject } from '@/core/state/subject';
import type { CommentedItem } from './comment';
import type { CommentValues } from './commentFields';
import { useCurrentUserRate } from './rates';
import { type NewRating, sendComment, sendRating } from './sendComment';

export interface AddCommentOptions extends CommentedItem {
  /** The page to show after success when there is none to go back to. */
  itemRoute: string;
  failureText?: string;
  /** Asks for a rating, once per user and item. `missingText` is shown if none was chosen. */
  rating?: { idKey: NewRating['idKey']; title: string; missingText: string };
  /** Fetches the item's new comments. */
  loadNew?: () => void;
}

interface CommentEntries {
  rate?: string;
  /** The text of a comment that the panel has stored, but whose rating it hasn't. */
  storedText?: string;
  /** The panel has refused its rating once. */
  isRefused?: string;
}

const ratingRefused = 'نظر شما ثبت شده است، اما امتیاز آن پذیرفته نشد.';

/** The behaviour of the add-comment page. */
export function useAddComment(options: AddCommentOptions) {
  const { module, itemId, rating, failureText = 'خطا! لطفا دوباره تلاش کنید' } = options;
  const { userId = '' } = useUser();
  const state = formState('ایجاد نظر', `${module.id}/${itemId}`);
  const sending = useSubject(state.sending);
  // These are entries of the form too, so they are kept and emptied with its fields.
  const entries = useSubject(state.entries) as CommentEntries;
  const { storedText, isRefused } = entries;
  const rate = Number(entries.rate ?? 0);
  const storedRate = useCurrentUserRate({ pageId: module.id, productId: itemId, userId });
  const due = storedRate === undefined ? rating : undefined;
  const link = useLink();

  const onSubmit = async (values: CommentValues) => {
    if (due && rate === 0) return { succeeded: false, message: due.missingText };
    const writer = { module, itemId, userId };
    const isStored = storedText !== undefined;
    const comment: WriteOutcome = isStored ? { stored: true } : await sendComment(writer, values);
    if (comment.stored || comment.unsure) options.loadNew?.();
    if (comment.stored) state.change({ storedText: values.comment });
    const rated =
      comment.stored && due ? await sendRating(writer, { idKey: due.idKey, rate }) : undefined;
    const outcome = rated ?? comment;
    if (outcome.stored) return { succeeded: true, message: 'نظر شما با موفقیت ثبت شد' };
    if (rated?.refused && isRefused) {
      state.entries.add({});
      return { succeeded: false, message: ratingRefused };
    }
    if (rated?.refused) state.change({ isRefused: 'true' });
    return { succeeded: false, message: failureOf(outcome, failureText) };
  };

  const next = () =>
    pageStack.canPop ? pageStack.pop() : void link(options.itemRoute, { pushReplacement: true });

  const stars = {
    rating: storedRate ?? rate,
    onChanged: due && !sending ? (to: number) => state.change({ rate: `${to}` }) : undefined,
  };
  return { form: { state, onSubmit, next }, sending, storedText, stars };
}
