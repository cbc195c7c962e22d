import type { PageProps } from '@/core/router/moduleTemplate';
import { ContentPage } from '@/features/page/ContentPage';
import { titled } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopState } from '../states';
import Description from './Description';

export default function ProductDescPage({ instance: shop, args: [id = ''] }: PageProps<Shop>) {
  const frame = titled(shop.skeletons.productDesc, 'توضیحات');
  return (
    <ContentPage {...frame} actions={null} state={shopState.productDesc(shop, id)}>
      {({ product }) => <Description html={product.description} />}
    </ContentPage>
  );
}
