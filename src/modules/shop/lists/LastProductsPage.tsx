/*
 * Lists the shop's newest products in a grid under a cover picture. The settings may be missing
 * from this reply; then the cover renders nothing and prices fall back to toman.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { Cover } from '../parts/Cover';
import { ProductGrid } from '../parts/ProductCards';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopState } from '../states';

const title = 'جدیدترین محصولات';

export default function LastProductsPage({ instance: shop }: PageProps<Shop>) {
  const state = shopState.lastProducts(shop);
  return (
    <ShopPage shop={shop} skeleton={shop.skeletons.lastProducts} title={title} state={state}>
      {({ setting, products }) => (
        <>
          <Cover image={setting?.new_products_image} title={title} />
          <ProductGrid shop={shop} setting={setting} products={products} />
        </>
      )}
    </ShopPage>
  );
}
