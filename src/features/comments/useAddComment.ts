import { useState } from 'react';
import { showSnackBar } from '@/components/status/showSnackBar';
import { pageStack } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import { useUser } from '@/core/session/user';
import { useSubject } from '@/core/state/subject';
import { AddCommentState, type NewRating } from './addCommentState';
import type { CommentedItem } from './comment';
import type { CommentValues } from './commentFields';
import { useCurrentUserRate } from './rates';

export interface AddCommentOptions extends CommentedItem {
  /** The page to show after success when there is none to go back to. */
  itemRoute: string;
  failureText?: string;
  /** Asks for a rating, once per user and item. `missingText` is shown if none was chosen. */
  rating?: { idKey: NewRating['idKey']; title: string; missingText: string };
  onStored?: () => void;
}

/** The behaviour of the add-comment page. The chosen rating lasts for this visit only. */
export function useAddComment(options: AddCommentOptions) {
  const { module, itemId, rating, failureText = 'خطا! لطفا دوباره تلاش کنید' } = options;
  const { userId = '' } = useUser();
  const [state] = useState(() => new AddCommentState({ module, itemId }));
  const [rate, setRate] = useState(0);
  const [sentCount, setSentCount] = useState(0);
  const storedRate = useCurrentUserRate({ pageId: module.id, productId: itemId, userId });
  const link = useLink();
  const due = storedRate === undefined ? rating : undefined;

  const leave = () =>
    pageStack.canPop ? pageStack.pop() : void link(options.itemRoute, { pushReplacement: true });

  const send = async (values: CommentValues) => {
    if (due && rate === 0) return showSnackBar(due.missingText);
    const page = pageStack.top;
    const draft = { ...values, userId, rating: due && { idKey: due.idKey, rate } };
    if (!(await state.registerComment(draft))) return showSnackBar(failureText);
    // A user who has navigated on stays there, and finds the form empty on return.
    if (pageStack.top === page) leave();
    else setSentCount((count) => count + 1);
    showSnackBar('نظر شما با موفقیت ثبت شد');
    options.onStored?.();
  };

  const stars = { rating: storedRate ?? rate, onChanged: due && setRate };
  return { ...useSubject(state.subject), send, stars, sentCount };
}
