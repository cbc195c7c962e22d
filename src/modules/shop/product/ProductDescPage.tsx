/*
 * Shows a product's description as a page of its own, loaded through the state that
 * shopState.productDesc gives for this shop and the route's id.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { ContentPage } from '@/features/page/ContentPage';
import type { Shop } from '../record';
import { shopState } from '../states';
import Description from './Description';

/**
 * A route without an id gives an empty string, not undefined.
 */
export default function ProductDescPage({ instance: shop, args: [id = ''] }: PageProps<Shop>) {
  return (
    <ContentPage
      skeleton={shop.skeletons.productDesc}
      title="توضیحات"
      actions={null}
      state={shopState.productDesc(shop, id)}
    >
      {({ product }) => <Description html={product.description} padding="16px" />}
    </ContentPage>
  );
}
