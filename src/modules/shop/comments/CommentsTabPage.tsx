import type { PageProps } from '@/core/router/moduleTemplate';
import { Parent } from '@/skeletons/Parent';
import type { Shop } from '../record';
import { CommentsTab } from './CommentsTab';

/** The product page's comments tab on its own, without an app bar. */
export default function CommentsTabPage({ instance: shop, args: [id = ''] }: PageProps<Shop>) {
  return (
    <Parent bare skeleton={shop.skeletons.default}>
      <CommentsTab shop={shop} productId={id} />
    </Parent>
  );
}
