/*
 * Shows a product's comments as a page of their own, with the write button floating over the list.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { CommentsPage } from '@/features/comments/CommentsPage';
import type { Shop } from '../record';
import { commentState } from '../states';
import { ProductComments, WriteCommentButton } from './ProductComments';

export default function CommentPage({ instance: shop, args: [productId = ''] }: PageProps<Shop>) {
  const skeleton = shop.skeletons.comment;
  // The page, the list and the button share this one state, so they follow the same request.
  const comments = { shop, productId, state: commentState(shop, productId) };
  return (
    <CommentsPage
      skeleton={skeleton}
      title="نظرات"
      actions={null}
      controller={comments.state}
      floatingButton={<WriteCommentButton {...comments} options={skeleton.design.fab} />}
    >
      <ProductComments {...comments} />
    </CommentsPage>
  );
}
