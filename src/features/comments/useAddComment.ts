import { useState } from 'react';
import { formState } from '@/components/form/formState';
import { failureOf } from '@/core/api/panelWrite';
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

/** The behaviour of the add-comment page. */
export function useAddComment(options: AddCommentOptions) {
  const { module, itemId, rating, failureText = 'خطا! لطفا دوباره تلاش کنید' } = options;
  const { userId = '' } = useUser();
  const state = formState('ایجاد نظر', `${module.id}/${itemId}`);
  const sending = useSubject(state.sending);
  // The stars are one of the form's entries, so they are kept and emptied with the text.
  const rate = Number(useSubject(state.entries).rate ?? 0);
  const storedRate = useCurrentUserRate({ pageId: module.id, productId: itemId, userId });
  const due = storedRate === undefined ? rating : undefined;
  /** The text of a comment that the panel has stored, but whose rating it hasn't. */
  const [storedText, setStoredText] = useState<string>();
  const link = useLink();

  const onSubmit = async (values: CommentValues) => {
    if (due && rate === 0) return { succeeded: false, message: due.missingText };
    const writer = { module, itemId, userId };
    const isStored = storedText !== undefined;
    const comment = isStored ? { stored: true } : await sendComment(writer, values);
    if (comment.stored || comment.unsure) options.loadNew?.();
    const rated = comment.stored && due && (await sendRating(writer, { idKey: due.idKey, rate }));
    const outcome = rated || comment;
    if (outcome.stored) {
      setStoredText(undefined);
      return { succeeded: true, message: 'نظر شما با موفقیت ثبت شد' };
    }
    if (comment.stored) keepForRating(values.comment);
    return { succeeded: false, message: failureOf(outcome, failureText) };
  };

  /** This page shows the stored text until its rating has been sent. One opened anew starts afresh. */
  const keepForRating = (text: string) => {
    setStoredText(text);
    const { comment: _, ...others } = state.entries.value;
    state.entries.add(others);
  };

  const next = () =>
    pageStack.canPop ? pageStack.pop() : void link(options.itemRoute, { pushReplacement: true });

  const stars = {
    rating: storedRate ?? rate,
    onChanged: due && !sending ? (to: number) => state.change({ rate: `${to}` }) : undefined,
  };
  return { form: { state, onSubmit, next }, sending, storedText, stars };
}
