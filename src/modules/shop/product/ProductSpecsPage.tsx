/*
 * Shows a product's specification as a page of cards. It uses the same state function as the
 * description page, because that reply's product has both fields.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { ContentPage } from '@/features/page/ContentPage';
import type { Shop } from '../record';
import { shopState } from '../states';
import { SpecificationCards } from './Specifications';

export default function ProductSpecsPage({ instance: shop, args: [id = ''] }: PageProps<Shop>) {
  const state = shopState.productDesc(shop, id);
  // This page uses the shop's default skeleton, unlike the description page.
  const skeleton = shop.skeletons.default;
  return (
    <ContentPage skeleton={skeleton} title="مشخصات" actions={null} state={state}>
      {({ product }) => <SpecificationCards rows={product.specification} />}
    </ContentPage>
  );
}
