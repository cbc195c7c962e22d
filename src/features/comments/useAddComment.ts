import { useEffect, useState } from 'react';
import { showSnackBar } from '@/components/status/showSnackBar';
import { failureOf } from '@/core/api/panelWrite';
import { pageStack } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import { useUser } from '@/core/session/user';
import { useSubject } from '@/core/state/subject';
import { addCommentState, type NewRating } from './addCommentState';
import type { CommentedItem } from './comment';
import type { CommentValues } from './commentFields';
import { useCurrentUserRate } from './rates';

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
  // A visitor who signs in keeps what they have typed. When a user leaves, the page is remounted.
  const [state] = useState(() => addCommentState(options));
  const rate = useSubject(state.rate);
  const storedRate = useCurrentUserRate({ pageId: module.id, productId: itemId, userId });
  const link = useLink();
  const due = storedRate === undefined ? rating : undefined;

  useEffect(() => {
    state.page = pageStack.top;
  }, [state]);

  const leave = () =>
    pageStack.canPop ? pageStack.pop() : void link(options.itemRoute, { pushReplacement: true });

  const send = async (values: CommentValues) => {
    if (due && rate === 0) return showSnackBar(due.missingText);
    const rated = due && { idKey: due.idKey, rate };
    const outcome = await state.registerComment({ module, itemId, values, userId, rating: rated });
    if (outcome.stored || outcome.unsure) options.loadNew?.();
    if (!outcome.stored) return showSnackBar(failureOf(outcome, failureText));
    // The page may have been closed and opened again. A user who has navigated on stays there.
    if (pageStack.top === state.page) leave();
    showSnackBar('نظر شما با موفقیت ثبت شد', { lasting: true });
  };

  const stars = {
    rating: storedRate ?? rate,
    onChanged: due && ((to: number) => state.rate.add(to)),
  };
  return { ...useSubject(state.subject), entries: state.entries, send, stars };
}
