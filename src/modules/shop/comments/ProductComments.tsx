import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import type { DesignBox } from '@/core/design/design';
import { routeOf } from '@/core/router/routeParse';
import { useSubject } from '@/core/state/subject';
import { CommentList } from '@/features/comments/CommentList';
import { useWriteComment } from '@/features/comments/useWriteComment';
import { EmptyText } from '@/features/page/EmptyText';
import type { Shop } from '../record';
import type { CommentState } from '../states';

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
  const { resData } = useSubject(state.subject);
  const bought = resData?.product.userPurchasedItem ?? false;
  const write = useWriteComment(routeOf('this', 'add_comment', productId, String(bought)));
  if (shop.commentsReadOnly || !resData) return null;
  return (
    <KivButton options={options} icon={faPlus} onTap={write}>
      ایجاد نظر
    </KivButton>
  );
}
