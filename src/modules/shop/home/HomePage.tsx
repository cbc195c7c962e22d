/*
 * Lays out the shop's home page from several independent requests. The main reply supplies the
 * settings, categories and product shelves, while offers, banner and advertisements come from
 * their own states. The settings in the main reply also decide whether offers and free products
 * appear at all.
 */
import { OneByOne } from '@/components/page/Later';
import type { PageProps } from '@/core/router/moduleTemplate';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { refreshAll } from '@/features/page/ContentPage';
import { CategoryTiles } from '../parts/CategoryTiles';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import type { ShopHomePageRes } from '../replies';
import { Ads, Banner, firstOf, Offers, Shelf } from './HomeSections';
import { mainState } from './mainState';

export default function HomePage({ instance: shop }: PageProps<Shop>) {
  // A refresh reloads the main reply and the offers; the slideshow isn't part of that call.
  const { home, offers, slideshow } = mainState(shop);
  return (
    <ShopPage
      shop={shop}
      skeleton={shop.skeletons.main}
      title={shop.title}
      state={home}
      slides={{ controller: slideshow, height: shop.slideshowHeight }}
      onRefresh={() => refreshAll(home, offers.list)}
    >
      {(reply) => <Sections shop={shop} reply={reply} />}
    </ShopPage>
  );
}

function Sections({ shop, reply }: { shop: Shop; reply: ShopHomePageRes }) {
  // `rows` holds one entry per category, each with its own products.
  const { setting, categories, products, freeProducts, categoriesWithProducts: rows } = reply;
  const { offers, banner, ads } = mainState(shop);
  const priced = { shop, setting };
  // Built ahead of the markup, because the list is cut in two around the advertisements.
  const shelves = rows.map((row) => (
    <Shelf
      key={row.id}
      {...priced}
      title={row.name}
      products={row.products}
      more={categoryRouteWithImageFlag(row)}
    />
  ));
  // The advertisements follow the third category shelf: five rows give three shelves, the
  // advertisements, then two more. With two rows they come last, and with none they are left out.
  return (
    <OneByOne>
      <CategoryTiles categories={categories} />
      {setting.special_active === 1 && <Offers {...priced} offers={offers} />}
      {setting.free_active === 1 && (
        <Shelf
          {...priced}
          title="محصولات رایگان"
          {...firstOf(freeProducts, 'this/free_products')}
        />
      )}
      <Shelf {...priced} title="جدیدترین محصولات" {...firstOf(products, 'this/last_products')} />
      <Banner slides={banner} />
      {shelves.slice(0, 3)}
      {shelves.length > 0 && <Ads slides={ads} dots={shop.adsDots} />}
      {shelves.slice(3)}
    </OneByOne>
  );
}
