import type { PageProps } from '@/core/router/moduleTemplate';
import { Parent } from '@/skeletons/Parent';
import { titled } from '../parts/ShopPage';
import type { Shop } from '../record';
import { commentState } from '../states';
import styles from './Comments.module.css';
import { ProductComments, WriteCommentButton } from './ProductComments';

export default function CommentPage({ instance: shop, args: [productId = ''] }: PageProps<Shop>) {
  const skeleton = shop.skeletons.comment;
  const comments = { shop, productId, state: commentState(shop, productId, 'comment') };
  return (
    <Parent
      {...titled(skeleton, 'نظرات')}
      onRefresh={() => comments.state.getWithCurrentState()}
      floatingButton={<WriteCommentButton {...comments} options={skeleton.design.fab} />}
    >
      <div className={styles.page}>
        <ProductComments {...comments} />
      </div>
    </Parent>
  );
}
