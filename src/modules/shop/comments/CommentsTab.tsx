import type { Shop } from '../record';
import { commentState } from '../states';
import styles from './CommentsTab.module.css';
import { ProductComments, WriteCommentButton } from './ProductComments';

export function CommentsTab({ shop, productId }: { shop: Shop; productId: string }) {
  const comments = { shop, productId, state: commentState(shop, productId, 'comments_tab') };
  return (
    <div className={styles.tab}>
      <WriteCommentButton {...comments} />
      <ProductComments {...comments} />
    </div>
  );
}
