/*
 * Supplies the comment list and the write button that the comment page and the product page's tab
 * both use. The caller picks the state, and the list and button read from it. A read-only shop
 * keeps its list but loses the button.
 */
import type { DesignBox } from '@/core/design/design';
import { routeOf } from '@/core/router/routeParse';
import { useSubject } from '@/core/state/subject';
import { CommentList } from '@/features/comments/CommentList';
import { CreateCommentButton } from '@/features/comments/CommentsPage';
import { EmptyText } from '@/features/page/EmptyText';
import type { Shop } from '../record';
import { type CommentState, productState } from '../states';

interface ProductCommentsProps {
  shop: Shop;
  productId: string;
  state: CommentState;
}

export function ProductComments({ shop, productId, state }: ProductCommentsProps) {
  return (
    <CommentList
      module={shop}
      itemId={productId}
      controller={state}
      listKey="commentOfProduct"
      readOnly={shop.commentsReadOnly}
      empty={<EmptyText>هنوز نظری ثبت نشده است</EmptyText>}
    />
  );
}

/** Opens the comment form, which asks a buyer for a rating too. */
export function WriteCommentButton(props: ProductCommentsProps & { options?: DesignBox }) {
  const { shop, productId, state, options } = props;
  // The product's own page knows the buyer even while the comments load or have failed.
  const { resData = productState(shop, productId).resData } = useSubject(state.subject);
  if (shop.commentsReadOnly) return null;
  // Without any reply this is false, so the form opens without a rating. The route carries it as
  // the text 'true' or 'false', which the form compares.
  const bought = resData?.product.userPurchasedItem === true;
  const route = routeOf('this', 'add_comment', productId, String(bought));
  return <CreateCommentButton route={route} options={options} />;
}
