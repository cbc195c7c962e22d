/*
 * Lists the shop's free products in a grid under a cover picture. `ShopPage` takes the state and
 * hands its reply to the function below, which draws both parts from it.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { Cover } from '../parts/Cover';
import { ProductGrid } from '../parts/ProductCards';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopState } from '../states';

/**
 * Shared by the app bar and the cover.
 */
const title = 'محصولات رایگان';

export default function FreeProductsPage({ instance: shop }: PageProps<Shop>) {
  const state = shopState.freeProducts(shop);
  return (
    <ShopPage shop={shop} skeleton={shop.skeletons.lastProducts} title={title} state={state}>
      {({ setting, freeProducts }) => (
        <>
          <Cover image={setting.free_products_image} title={title} />
          <ProductGrid shop={shop} setting={setting} products={freeProducts} />
        </>
      )}
    </ShopPage>
  );
}
