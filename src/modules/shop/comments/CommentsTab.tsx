/*
 * Puts the write button above a product's comments, both fed by the tab's own comment state rather
 * than the comment page's.
 */
import type { Shop } from '../record';
import { commentsTabState } from '../states';
import styles from './CommentsTab.module.css';
import { ProductComments, WriteCommentButton } from './ProductComments';

export function CommentsTab({ shop, productId }: { shop: Shop; productId: string }) {
  const comments = { shop, productId, state: commentsTabState(shop, productId) };
  return (
    <div className={styles.tab}>
      <WriteCommentButton {...comments} />
      <ProductComments {...comments} />
    </div>
  );
}
