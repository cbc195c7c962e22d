/*
 * Lists the shop's special offers in a grid, each with a countdown above its picture. When a
 * countdown ends, it reports to the same state that feeds the page.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { Countdown } from '../parts/Countdown';
import { Cover } from '../parts/Cover';
import { ProductGrid } from '../parts/ProductCards';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import { shopState } from '../states';

export default function SpecialPage({ instance: shop }: PageProps<Shop>) {
  // The page follows `state.list`, but the countdowns need the whole state, because `onOfferEnd`
  // belongs to it.
  const state = shopState.special(shop);
  const title = shop.specialTitle;
  return (
    <ShopPage shop={shop} skeleton={shop.skeletons.special} title={title} state={state.list}>
      {({ setting, specialProducts }) => (
        <>
          <Cover image={specialProducts.special_cover} title={title} />
          <ProductGrid
            shop={shop}
            setting={setting}
            products={specialProducts.special}
            top={(offer) => <Countdown offer={offer} offers={state} />}
          />
        </>
      )}
    </ShopPage>
  );
}
