/*
 * Shows the form for a comment on one product, and adds a rating if the route says that the
 * product was bought. After loading anew, both the comment page and the product page's tab have
 * current comments.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { AddCommentPage } from '@/features/comments/AddCommentPage';
import type { Shop } from '../record';
import { commentState, commentsTabState } from '../states';

const rating = {
  idKey: 'productId',
  title: 'امتیاز به محصول خریداری شده',
  missingText: 'به محصول خریداری شده ی خود امتیاز دهید',
} as const;

/** The comment form. Someone who has bought the product also rates it. */
export default function AddProductCommentPage({ instance: shop, args }: PageProps<Shop>) {
  // Route arguments are text, so `bought` is compared with 'true' below; 'false' or a missing
  // argument gives no rating.
  const [productId = '', bought] = args;
  return (
    <AddCommentPage
      skeleton={shop.skeletons.addComment}
      module={shop}
      itemId={productId}
      itemRoute={routeOf('this', 'product', productId)}
      rating={bought === 'true' ? rating : undefined}
      sendButton={shop.layouts.addComment}
      failureText="لطفا دوباره تلاش کنید"
      loadNew={() => {
        // The page and the tab keep their comments in separate states, so each needs its own call.
        void commentState(shop, productId).getNewEnd();
        void commentsTabState(shop, productId).getNewEnd();
      }}
    />
  );
}
